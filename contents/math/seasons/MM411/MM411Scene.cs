namespace Tovana.Contents.Math.MM411;

/// <summary>A large bed in fairy land, with a grey flower for each one in the tray.</summary>
public sealed class MM411Scene : OpenWorldScene
{
    private const float Width = 2400, Horizon = -140, FlowerHeight = 180;

    private static readonly Vector2 s_part = new(150, 100);

    /// <summary>Two rows of grey flowers: which one, and where it stands.</summary>
    private static readonly (string Flower, Vector2 At)[] s_flowers =
    [
        ("tulip", new(-520, -150)), ("hyacinth", new(-260, -150)), ("sunflower", new(0, -150)), ("blossom", new(260, -150)), ("rose", new(520, -150)),
        ("blossom", new(-390, -262)), ("hibiscus", new(-130, -262)), ("tulip", new(130, -262)), ("sunflower", new(390, -262)),
    ];

    private static readonly string[] s_kinds = ["sunflower", "rose", "blossom", "hibiscus", "tulip", "hyacinth"];

    protected override void Build() => Build<PabboMM411, PlacedThing>(Backdrops.FairyLand, Width, Horizon, static stage =>
    {
        stage.Node.SparklingSky();
        stage.Node.Soil(new(0, -195), new(1360, 250));
        foreach (var (flower, at) in s_flowers)
        {
            var grey = stage.Node.Figure(Rigs.Prop(BedFlowers.Get(flower).Grey(), FlowerHeight), at, order: (int)-at.Y);
            grey.Node.ExSetAlpha(0.8f);
            var part = stage.Platform(Array.IndexOf(s_kinds, flower), at, s_part, "", Vector2.Zero);
            // The flower has gone into its picture.
            part.LetsGo = false;
            part.Node.Add<PabboMM411Outline>(own => (own.figure, own.colours) = (grey, Rigs.Prop(BedFlowers.Get(flower), FlowerHeight)));
        }
        Friend(stage, 10, Cast.Ziri, new(-800, -190), MM411_SoundKey.Ziri);
        Friend(stage, 11, Cast.Vuda, new(800, -190), MM411_SoundKey.Vuda);
        stage.AddTray(Color.Rgb(0xF3E6FF), [.. s_kinds.Select((flower, number) => new[]
        {
            new ObjectPair(number, BedFlowers.Get(flower), () => Flower(stage, number)) { Count = s_flowers.Count(own => own.Flower == flower) },
        })]);
    });

    private static PabboMM411Item Flower(PabboMM411 stage, int number) =>
        stage.Node.Figure(Rigs.Prop(BedFlowers.Get(s_kinds[number]), FlowerHeight), default).Node.Add<PabboMM411Item>(own => (own.platformCorrectIndex, own.look) = (number, $"{s_kinds[number]}_1"));

    private static void Friend(PabboMM411 stage, int type, SkeletonData figure, Vector2 at, string line) =>
        stage.characters.Add(stage.Node.Figure(figure, at, 0.62f).Placeable<GardenFriend>(own => (own.objectType, own.destroyable) = (type, false), line, "greeting"));
}
