namespace Engine; static class Anchor1 {}
