/*
 * Shows two trays of fruit, one for things that vanish when let go and one for things that stay on
 * a drawn ground. Both take their rows from Samples. The landscape first gets its shared data,
 * with stage and map, and then the tray that belongs to it.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT485Scene : KitScene
{
    /// <summary>The trays lie at the lower edge, where the buttons of other tables are.</summary>
    private static readonly Rect s_ground = Rect.FromEdges(-500, -300, 900, 200);

    public override string Title => "Trays to pull things out of";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces => [("PlavoObjectCreater", ShowTray), ("PlavoOpenWorldObjectCreator", ShowLandscape)];

    private static void ShowTray(KitStage stage)
    {
        stage.Text = "What is pulled out is gone when one lets go.";
        PlavoObjectCreater.Add<PlavoObjectCreater>(stage.Table, Colors.Cream, Samples(stage.Table));
    }

    private static void ShowLandscape(KitStage stage)
    {
        stage.Text = "What is pulled out stays on the ground.";
        // The picture is drawn around its own middle: the ground is 1400 by 500, so the box begins
        // at (-700, -250), and the whole is then placed at the centre (200, -50).
        stage.Table.Picture(Picture.Draw("ground", s_ground.Width, s_ground.Height, static p => p.Fill(Shape.Box(s_ground with { X = -s_ground.Width / 2, Y = -s_ground.Height / 2 }), Colors.Green)), s_ground.Center);
        var world = stage.Table.Add<PlavoOpenWorldShareData>(world => world.currentStageData = stage);
        world.openWorldMap = stage.Table.Add<PlavoOpenWorldMap>(static map => map.Ground = s_ground);
        world.ObjectCreator = PlavoObjectCreater.Add<PlavoOpenWorldObjectCreator>(stage.Table, Colors.Cream, Samples(stage.Table));
    }

    /// <summary>
    /// The place in the list becomes the type, red apple 0, pear 1 and banana 2, so a new order
    /// changes the types.
    /// </summary>
    private static ObjectPair[][] Samples(Node table) => [.. new[] { "red apple", "pear", "banana" }.Select((name, type) => new ObjectPair[]
    {
        new(type, Pictures.Get(name), () => table.Figure(Rigs.Prop(Pictures.Get(name), 150), default).Placeable<Fruit>(own => own.Type = type)),
    })];

    private sealed class Fruit : PlavoPlacementObject
    {
        public int Type { get; set; }

        public override int GetObjectType() => Type;
    }
}
