namespace Tovana.Stock;

/// <summary>The meadow is the place that children see most often, so there are four of them.</summary>
internal static class Meadows
{
    /// <summary>What lies between the sky and the grass on which one stands.</summary>
    public static void Land(Scenery s)
    {
        s.Away(0.3f).Hills(-60, -130, -60, -140, -50, -60);
        Action<Scenery, Scenery> land = s.Light.Character.View switch
        {
            View.Mountains => WithHouse,
            View.Hills => WithLake,
            View.Woods => WithHayBales,
            _ => WithTwoTrees,
        };
        land(s, s.Away(0.25f));
    }

    private static void WithTwoTrees(Scenery s, Scenery far)
    {
        far.Tree(-1060, -70, 0.5f, 1);
        far.Tree(-980, -80, 0.62f);
        far.Fir(420, -130, 0.4f);
        far.Fir(480, -124, 0.5f);
        far.Tree(1010, -60, 0.6f, 2);
        s.Away(0.1f).Hills(-190, -170, -215, -200, -160, -190);
        s.Tree(-740, -190, 1.2f);
        s.Tree(800, -175, 1.05f, 2);
        s.Bush(-580, -200, 0.7f, 2);
    }

    private static void WithHouse(Scenery s, Scenery far)
    {
        far.House(-420, -130, Palette.Cream, Palette.Coral, 0.28f);
        far.Tree(-330, -126, 0.36f, 1);
        far.Tree(960, -70, 0.5f);
        s.Away(0.1f).Hills(-180, -215, -200, -215, -170, -180);
        s.Tree(930, -185, 1.4f, 2);
        s.Bush(730, -205, 0.8f);
        s.Bush(-900, -200, 1.1f, 1);
    }

    private static void WithLake(Scenery s, Scenery far)
    {
        far.Oval(330, -140, 560, 44, Palette.Sky);
        far.Fir(-700, -76, 0.5f);
        far.Fir(-640, -84, 0.4f);
        s.Away(0.1f).Hills(-170, -185, -215, -215, -200, -170);
        s.Tree(-960, -180, 1.25f, 1);
        s.Tree(-800, -190, 1, 1);
        s.Tree(-660, -200, 0.75f, 1);
        s.Bush(870, -205, 0.9f, 2);
    }

    private static void WithHayBales(Scenery s, Scenery far)
    {
        for (var i = 0; i < 5; i++)
            far.Tree(-1000 + (i * 90), -66 - (i * 9), 0.5f - (i * 0.03f), i);
        s.Away(0.1f).Hills(-200, -215, -210, -190, -165, -200);
        s.HayBales(-860, -210);
        s.Tree(760, -180, 1.1f);
        s.Tree(960, -176, 1.3f, 1);
    }
}
