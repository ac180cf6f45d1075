import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { Provider } from 'jotai';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

// What any app of this stack costs before it shows anything of its own: `npm run bench` measures
// the real app against it.
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const client = new QueryClient();

const Home = () => <Text testID="usable">Hello</Text>;
const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Home" component={Home} />
  </Tabs.Navigator>
);

const EmptyApp = () => (
  <Provider>
    <QueryClientProvider client={client}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Main" component={Main} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>
  </Provider>
);

registerRootComponent(EmptyApp);
