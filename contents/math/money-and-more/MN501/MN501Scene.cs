namespace Tovana.Contents.Math.MN501;

/// <summary>In the evening a boat with a number comes from the sea. The lighthouse shines for it when all its cards show that number.</summary>
public sealed class MN501Scene : CardScene
{
    private const float LighthouseX = -470;

    private static readonly (int Number, Daytime When, Color Color, SkeletonData[] Crew, string Task, Deal Cards)[] s_rounds =
    [
        (1, Daytime.Evening, Colors.Red, [Cast.Bimo], MN501_SoundKey.kr_m_2na_29_01, TwoForms(1)),
        (2, Daytime.Night, Colors.Blue, [Cast.Vovev], MN501_SoundKey.kr_m_na_179_01, TwoForms(2)),
        (3, Daytime.Evening, Colors.Green, [Cast.Dozo], MN501_SoundKey.task_3, TwoForms(3)),
        (4, Daytime.Night, Colors.Orange, [Cast.Zerodavi], MN501_SoundKey.task_4, AllForms(4)),
        (5, Daytime.Evening, Colors.Purple, [Cast.Rudov], MN501_SoundKey.task_5, AllForms(5)),
        (4, Daytime.Night, Colors.Pink, [Cast.Vezo], MN501_SoundKey.kr_m_na_180, new([CardForm.Digit, CardForm.Dots], (CardForm.Things, 4), (CardForm.Things, 2))),
        (3, Daytime.Evening, Colors.Blue, [Cast.Bimo], MN501_SoundKey.kr_m_na_181, new([CardForm.Digit, CardForm.Things], (CardForm.Dots, 5), (CardForm.Dots, 3))),
    ];

    private static readonly string[] s_results = [MN501_SoundKey.light_1, MN501_SoundKey.light_2, MN501_SoundKey.light_3];

    private static readonly string[] s_things = ["whale", "crab", "tropical fish", "octopus", "penguin"];

    private static readonly string[] s_digits = ["", "", "", MN501_SoundKey.kr_m_na_226_3, MN501_SoundKey.kr_m_na_227_2];
    private static readonly string[] s_dots = [MN501_SoundKey.kr_m_na_228_1, MN501_SoundKey.kr_m_na_229_1, MN501_SoundKey.kr_m_na_230_1, MN501_SoundKey.kr_m_na_231_1, MN501_SoundKey.kr_m_na_232_1];
    private static readonly string[] s_groups = [MN501_SoundKey.kr_m_na_238_1, MN501_SoundKey.kr_m_na_239_1, MN501_SoundKey.kr_m_na_240_1, MN501_SoundKey.kr_m_na_241_1, MN501_SoundKey.kr_m_na_242_1];

    protected override string Thing(int number) => s_things[number - 1];

    protected override string Words(CardForm form, int number) => (form switch { CardForm.Digit => s_digits, CardForm.Dots => s_dots, _ => s_groups })[number - 1];

    protected override void Build()
    {
        var scene = GameScene.Begin(Code, Color.Rgb(0x5B6FB5));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MN501_Stage>(stage =>
            {
                Backdrops.Sea.At(round.When).AddTo(stage.Node);
                (stage.target, stage.task, stage.result) = (round.Number, round.Task, s_results[i % s_results.Length]);
                stage.lever = MN501_Lever.Add(stage.Node, round.Color, new(LighthouseX, -450));
                stage.boat = NumberBoat.Add(stage.Node, round.Number, round.Color, round.Crew, new(330, -195));
                stage.sign = stage.boat.Number;
                stage.clearEffect = stage.Node.Effect(Particles.Firework, at: new(200, 100), order: 90);
                Lay(round.Cards, round.Color, stage, stage.lever.Node, new(0, MN501_Lever.LowestCard));
            });
    }

    /// <summary>The digit is there already.</summary>
    private static Deal TwoForms(int number) => new([CardForm.Digit], (CardForm.Dots, number), (CardForm.Things, number));
}
