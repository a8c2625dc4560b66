namespace Tovana.Contents.Math.MM641;

/// <summary>A witch wants to know how much is in her bottles: the tall ones don't always hold the most.</summary>
public sealed class MM641Scene : Lecture
{
    private const float GlassesY = -170, BottlesY = -505, Apart = 372;

    private static readonly GlassLook s_beaker = new(130, 400) { Holds = 5, Marks = 5, NumberSize = 38 };

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Cave, Color.Rgb(0x6E5A86), "frog", MM641_SoundKey.kr_mm641_na2_03, MM641_SoundKey.kr_mm641_na2_06, null,
            [new(2, 96, 285, BottleShape.Straight, Colors.Green), new(4, 205, 200, BottleShape.Round, Colors.Purple)]),
        new(Backdrops.Castle.At(Daytime.Evening), Color.Rgb(0x8A5F4D), "cat", MM641_SoundKey.kr_mm641_na2_04, MM641_SoundKey.kr_mm641_na2_08, null,
            [new(1, 118, 150, BottleShape.Cone, Colors.Yellow), new(3, 118, 285, BottleShape.Straight, Colors.Blue), new(5, 220, 230, BottleShape.Round, Colors.Red)]),
        new(Backdrops.FairyLand.At(Daytime.Night), Color.Rgb(0x5F6BA8), "owl", MM641_SoundKey.kr_mm641_na2_05, "", true,
            [new(3, 112, 290, BottleShape.Straight, Colors.Pink), new(5, 222, 225, BottleShape.Cone, Colors.Green), new(4, 196, 200, BottleShape.Round, Colors.Orange)]),
        new(Backdrops.Cave.At(Daytime.Night), Color.Rgb(0x4F7C78), "mouse", MM641_SoundKey.kr_mm641_na2_04, "", false,
            [new(2, 90, 290, BottleShape.Straight, Colors.Red), new(4, 200, 200, BottleShape.Round, Colors.Blue), new(3, 176, 180, BottleShape.Cone, Colors.Purple)]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xB79BE0));
        foreach (var round in s_rounds)
            scene.Stage<MM641_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.witch = stage.Node.Figure(Guests.Get("witch"), new(-580, -280), 1.05f);
                stage.Node.AddTabletop(round.Table, order: 1);
                stage.beakers = [.. Arrange.Row(round.Potions.Length, Apart).Select(at => MeasuringGlass.Add(stage.Node, s_beaker, new(at.X + 30, GlassesY), order: 10))];
                stage.places = [.. Arrange.Row(round.Potions.Length, Apart).Select(static at => new Vector2(at.X + 80, BottlesY))];
                stage.measurementObjects = [.. round.Potions.Select(potion => potion.Add(stage.Node))];
                var animal = Animals.Get(round.Animal);
                stage.surprise = stage.Node.Figure(animal, new(100, -500), height: 230, order: 40);
                (stage.smoke, stage.correct) = (stage.Node.Effect(Particles.Puff, order: 50), stage.Node.Effect(Particles.Clear, order: 60));
                (stage.count, stage.pour, stage.comparison, stage.findsMost) = (round.Potions.Length, round.Pour, round.Comparison, round.FindsMost);
                stage.question = new(MM641_SoundKey.kr_mm641_na2_10, MM641_SoundKey.kr_mm641_na2_13);
                stage.reason = new(MM641_SoundKey.NotMost, MM641_SoundKey.NotLeast);
                stage.closing = new(MM641_SoundKey.kr_mm641_na2_12_cut, MM641_SoundKey.kr_mm641_na2_14);
            });
    }

    private sealed record Round(Backdrop Place, Color Table, string Animal, string Pour, string Comparison, bool? FindsMost, Potion[] Potions);

    /// <summary>A bottle of this size, which fills a glass up to a mark.</summary>
    private sealed record Potion(int Amount, float Width, float Height, BottleShape Shape, Color Color)
    {
        public MM641_Potion Add(Node parent)
        {
            var bottle = Bottle.Add(parent, new(Width, Height, Color, Amount) { Shape = Shape }, default, order: 20);
            BrightEdge.Add(bottle.Node, look: bottle.Glass, shape: bottle.Look.Solid());
            return bottle.Node.Add<MM641_Potion>(own => (own.bottle, own.amount) = (bottle, Amount));
        }
    }
}
