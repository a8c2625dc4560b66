namespace Tovana.Stock;

/// <content>The sea and what lies in it.</content>
public static partial class Backdrops
{
    public static Backdrop Sea { get; } = new("sea", -300)
    {
        Places = { [Place.Water] = new(-700, -300, 1400, 500) },
        Far = static s =>
        {
            s.Sky(horizon: 60);
            s.Cloud(-620, 360, 1.2f);
            s.Cloud(60, 430, 0.75f, 1);
            s.Cloud(1000, 250, 0.8f, 2);
            s.Birds(-260, 300);
            s.Waves(60, Palette.Sky, 150, 3);
            s.Away(0.25f).Island(-820, 52, 0.62f);
            s.Away(0.2f).Sailboat(890, 40, 0.55f, Palette.Coral);
            s.Glints(new(-1150, -60, 2300, 90), 18);
        },
        Middle = static s =>
        {
            s.Waves(-90, Palette.Blue, 200);
            s.Glints(new(-1150, -230, 2300, 90), 14, 5);
        },
        Near = static s =>
        {
            s.Waves(-250, Palette.Ocean.Lighter(0.12f), 240, 15, 60);
            s.Glints(new(-1150, -400, 2300, 90), 12, 9);
            s.Waves(-440, Palette.Ocean, 300, 17);
        },
    };
}
