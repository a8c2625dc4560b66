namespace Tovana.Stock;

/// <content>High up in the rainforest.</content>
public static partial class Backdrops
{
    /// <summary>Above the crowns of the rainforest, where nobody stands: for what flies, or hangs on a rope from tree to tree.</summary>
    public static Backdrop Treetops { get; } = new("treetops", -345)
    {
        Far = static s =>
        {
            s.Sky(horizon: -20, sunX: 520);
            s.Cloud(-820, 420, 0.8f, 2);
            s.Cloud(90, 440, 0.65f, 1);
            s.Cloud(1000, 330, 0.9f);
            s.Away(0.5f).TableMountain(-330, -20, 1);
            s.Away(0.62f).Treetops(16, 0.36f, 3);
            s.Birds(150, 290, 4);
        },
        Middle = static s =>
        {
            s.Away(0.42f).Treetops(-50, 0.55f, 1);
            s.Away(0.3f).Giant(-640, -90, 0.55f, 2);
            s.Away(0.3f).Giant(420, -110, 0.46f);
            s.Away(0.2f).Treetops(-150, 0.85f, 4);
        },
        Near = static s =>
        {
            s.Treetops(-300, 1.3f, 2);
            s.Orchids(new(-1120, -500, 2240, 170), 9);
        },
    };

    /// <summary>A way of boards between the crowns, on which friends stand who want to be as high up as birds and sloths.</summary>
    public static Backdrop TreetopWalk { get; } = new("treetop walk", -330)
    {
        Far = Treetops.Far,
        Middle = static s =>
        {
            Treetops.Middle!(s);
            s.Liana(-1030, 50, 260);
            s.Liana(-770, 40, 210, -20);
            s.Giant(-900, -240, 1.15f, 1);
            s.Liana(800, 20, 230);
            s.Liana(1030, 20, 270, -24);
            s.Giant(915, -270, 1.1f, 2);
            s.Away(0.08f).Treetops(-215, 1.05f, 7);
            s.Orchids(new(-1120, -290, 2240, 40), 7, 3);
        },
        Near = static s =>
        {
            s.Treetops(-440, 1.2f, 2);
            s.Walkway(-300);
        },
    };
}
