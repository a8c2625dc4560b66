namespace Tovana.Contents.Math.MO610;

/// <summary>Pairs of animals that can be painted with dots: how many are missing?</summary>
public sealed class MO610Scene : Lecture
{
    private const float Side = 360, FeetY = -370, Width = 570, Height = 440, FormulaY = 300;

    private static readonly (string Animal, int Own, int Missing, Backdrop Where)[] s_pairs =
    [
        ("ladybug", 3, 3, Backdrops.Garden),
        ("dog", 3, 4, Backdrops.Park.In(Season.Autumn)),
        ("cat", 4, 4, Backdrops.HouseFront),
        ("cow", 5, 3, Backdrops.FarmYard),
        ("ladybug", 3, 6, Backdrops.CropField.At(Daytime.Evening)),
        ("turtle", 4, 5, Backdrops.UnderWater),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 9);

    public override IEnumerable<string> Sums => s_pairs.Select(static pair => Formula.Sum(pair.Own, pair.Missing));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF7B7A3));
        foreach (var (i, pair) in s_pairs.Index())
            scene.Stage<MO610_Stage>(stage =>
            {
                pair.Where.AddTo(stage.Node);
                (stage.task, stage.ownDots, stage.missingDots) = (MO610_SoundKey.stage_start_nar[i], pair.Own, pair.Missing);
                stage.voice = pair.Animal switch { "dog" => MO610_SoundKey.dog, "cow" => MO610_SoundKey.cow, "cat" => MO610_SoundKey.cat, "turtle" => MO610_SoundKey.turtles, _ => MO610_SoundKey.clear_stage };
                stage.animal = Animal(stage.Node, pair.Animal, -Side);
                stage.animalTouch = Animal(stage.Node, pair.Animal, Side);
                var board = Things.Card("", Color.White, 860, 210);
                stage.formula = stage.Node.SumOn(board, Formula.Sum(pair.Own, pair.Missing), new(0, FormulaY), 150, order: 30);
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    private static MO610_Animal Animal(Node stage, string name, float x)
    {
        var look = Animals.Spotted(name);
        var size = MathF.Min(Width / look.Bounds.Width, Height / look.Bounds.Height);
        var height = look.Bounds.Height * size;
        var node = new Node($"{(x < 0 ? "dotted" : "plain")} {name}", stage) { LocalPosition = new(x, FeetY + (height / 2), 0) };
        node.Area(new(look.Bounds.Width * size, height));
        var figure = node.Figure(look, new(0, -height / 2), size, order: 10);
        if (x > 0)
            BrightEdge.Add(figure, node);
        return node.Add<MO610_Animal>(animal => animal.figure = figure);
    }
}
