namespace Tovana.SchoolDebug.Examples.Landscape;

/// <summary>The smallest landscape for free play. Which flower comes next out of the tray is up to chance, and whoever carries Bimo about hears his wish.</summary>
public sealed class TT473Scene : OpenWorldScene
{
    private const float Width = 2600, Horizon = -140, FriendSize = 0.62f, FlowerHeight = 150;
    private const int Bimo = 100;

    private static readonly string[] s_flowers = ["tulip", "sunflower", "hibiscus", "rose"];

    public override string Title => "Example of a landscape for free play";

    protected override void Build() => Build<Example_Landscape, PlacedThing>(Backdrops.Meadow, Width, Horizon, static stage =>
    {
        stage.characters.Add(stage.Node.Figure(Cast.Bimo, new(-200, -210), FriendSize).Placeable<Example_Thing>(static own => (own.type, own.destroyable) = (Bimo, false), reaction: "greeting")
            .Wishes(stage.Guides, TT473_SoundKey.Wish, Pictures.Get(s_flowers[0]), static type => type < s_flowers.Length));
        var tray = stage.AddTray(Colors.Cream, [.. s_flowers.Select((_, type) => Flower(stage, type))]);
        tray.ObjectSamples.Single().createPickType = PlavoObjectSample.CreatePickType.Random;
    });

    private static ObjectPair Flower(Example_Landscape stage, int type)
    {
        var picture = Pictures.Get(s_flowers[type]);
        return new(type, picture, () => stage.Node.Figure(Rigs.Prop(picture, FlowerHeight), default).Placeable<Example_Thing>(own => own.type = type));
    }
}
