namespace Tovana.Contents.Math.MN502;

/// <summary>Rockets with the numbers six to ten stand ready all over the world. Each flies when all its cards show its number.</summary>
public sealed class MN502Scene : CardScene
{
    private const float RocketX = -460, Ground = -440;
    private const int First = 6;

    private static readonly (int Number, Backdrop Where, Color Color, SkeletonData Pilot, string Task, Deal Cards)[] s_rounds =
    [
        (6, Backdrops.Meadow, Colors.Red, Cast.Vezo, MN502_SoundKey.kr_m_na_183, AllForms(6)),
        (7, Backdrops.SnowField, Colors.Purple, Animals.Get("penguin"), MN502_SoundKey.kr_m_na_184, AllForms(7)),
        (8, Backdrops.DinosaurLand, Colors.Orange, Cast.Dozo, MN502_SoundKey.task_8, AllForms(8)),
        (9, Backdrops.Beach, Colors.Blue, Cast.Bimo, MN502_SoundKey.task_9, AllForms(9)),
        (10, Backdrops.CropField.At(Daytime.Evening), Colors.Pink, Cast.Rudov, MN502_SoundKey.task_10, AllForms(10)),
        (6, Backdrops.Mountainside, Colors.Green, Cast.Zerodavi, MN502_SoundKey.kr_m_na_185, new([CardForm.Dots, CardForm.Things], (CardForm.Digit, 6), (CardForm.Dots, 8))),
        (9, Backdrops.Space, Colors.Red, Cast.Vezez, MN502_SoundKey.kr_m_na_186, new([CardForm.Digit, CardForm.Things], (CardForm.Dots, 6), (CardForm.Dots, 9))),
    ];

    private static readonly string[] s_things = ["star", "strawberry", "robot", "crescent moon", "red apple"];

    private static readonly string[] s_digits = [MN502_SoundKey.kr_m_na_248_1, MN502_SoundKey.kr_m_na_249_1, MN502_SoundKey.kr_m_na_250_1, MN502_SoundKey.kr_m_na_251_1, MN502_SoundKey.kr_m_na_252_1];
    private static readonly string[] s_dots = [MN502_SoundKey.kr_m_na_233_2, MN502_SoundKey.kr_m_na_234_1, MN502_SoundKey.kr_m_na_235_1, MN502_SoundKey.kr_m_na_236_1, MN502_SoundKey.kr_m_na_237_1];
    private static readonly string[] s_groups = [MN502_SoundKey.kr_m_na_243_1, MN502_SoundKey.kr_m_na_244_2, MN502_SoundKey.kr_m_na_245_1, MN502_SoundKey.kr_m_na_246_2, MN502_SoundKey.kr_m_na_247_1];
    private static readonly string[] s_results = [MN502_SoundKey.kr_m_na_253, MN502_SoundKey.kr_m_na_254, MN502_SoundKey.kr_m_na_255, MN502_SoundKey.kr_m_na_256, MN502_SoundKey.kr_m_na_257];

    protected override string Thing(int number) => s_things[number - First];

    protected override string Words(CardForm form, int number) => (form switch { CardForm.Digit => s_digits, CardForm.Dots => s_dots, _ => s_groups })[number - First];

    protected override void Build()
    {
        var scene = GameScene.Begin(Code, Color.Rgb(0xFFFFFF));
        foreach (var round in s_rounds)
            scene.Stage<MN502_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.target, stage.task, stage.result) = (round.Number, round.Task, s_results[round.Number - First]);
                stage.lever = MN502_Lever.Add(stage.Node, round.Color, round.Pilot, new(RocketX, Ground), buttonAt: new(250, -330));
                stage.sign = Board(stage.Node, round.Number, round.Color, new(230, 70));
                stage.clearEffect = stage.Node.Effect(Particles.Firework, at: new(100, 150), order: 90);
                Lay(round.Cards, round.Color, stage, stage.lever.rocketRoot, new(0, MN502_Lever.LowestCard));
            });
    }

    /// <summary>A board on two posts with the number of the rocket.</summary>
    private static Node Board(Node parent, int number, Color color, Vector2 at)
    {
        parent.Picture(s_board, at - new Vector2(0, 110), order: 5);
        return parent.Words($"{number}", at + new Vector2(0, 12), 260, color.Darker(0.12f), order: 6).Node;
    }

    private static readonly Picture s_board = Picture.Draw("board with a number", 520, 560, static p =>
    {
        foreach (var x in new[] { -150, 150 })
            p.Solid(Craft.Box(x, -150, 34, 260, 8), Colors.Steel, 8);
        p.Solid(Craft.Box(0, 110, 500, 330, 44), Color.Rgb(0x6A6388), 12);
        p.Fill(Craft.Box(0, 116, 440, 264, 28), Color.Rgb(0xFFFDF5));
    });
}
