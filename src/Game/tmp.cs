namespace Game; static class Anchor0 {}
