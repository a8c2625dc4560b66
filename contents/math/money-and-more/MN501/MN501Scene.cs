using Tovana.Contents.Math.MN501.Scripts;
using Tovana.Contents.Math.NumberCards;

namespace Tovana.Contents.Math.MN501;

/// <summary>In the evening a boat with a number comes from the sea. The lighthouse shines for it when all its cards show that number.</summary>
public sealed class MN501Scene : Lecture
{
    private const float LighthouseX = -470;

    private static readonly (int Number, Daytime When, Color Color, SkeletonData[] Crew, string Task, int[] Others)[] s_rounds =
    [
        (1, Daytime.Evening, Colors.Red, [Cast.Bimo], MN501_SoundKey.kr_m_2na_29_01, []),
        (2, Daytime.Night, Colors.Blue, [Cast.Vezo, Cast.Vovev], MN501_SoundKey.kr_m_na_179_01, []),
        (3, Daytime.Evening, Colors.Green, [Cast.Dozo], MN501_SoundKey.task_3, []),
        (4, Daytime.Night, Colors.Orange, [Animals.Get("penguin"), Cast.Zerodavi], MN501_SoundKey.task_4, []),
        (5, Daytime.Evening, Colors.Purple, [Cast.Rudov], MN501_SoundKey.task_5, []),
        (4, Daytime.Night, Colors.Pink, [Cast.Vezo], MN501_SoundKey.kr_m_na_180, [2]),
        (3, Daytime.Evening, Colors.Blue, [Cast.Bimo, Cast.Dozo], MN501_SoundKey.kr_m_na_181, [5]),
    ];

    private static readonly string[] s_results = [MN501_SoundKey.light_1, MN501_SoundKey.light_2, MN501_SoundKey.light_3];

    private static readonly string[] s_things = ["whale", "crab", "tropical fish", "turtle", "penguin"];

    /// <summary>What a card with one, two, three ... says, in each form.</summary>
    private static readonly Dictionary<CardForm, string[]> s_words = new()
    {
        [CardForm.Digit] = ["", "", "", MN501_SoundKey.kr_m_na_226_3, MN501_SoundKey.kr_m_na_227_2],
        [CardForm.Dots] = [MN501_SoundKey.kr_m_na_228_1, MN501_SoundKey.kr_m_na_229_1, MN501_SoundKey.kr_m_na_230_1, MN501_SoundKey.kr_m_na_231_1, MN501_SoundKey.kr_m_na_232_1],
        [CardForm.Things] = [MN501_SoundKey.kr_m_na_238_1, MN501_SoundKey.kr_m_na_239_1, MN501_SoundKey.kr_m_na_240_1, MN501_SoundKey.kr_m_na_241_1, MN501_SoundKey.kr_m_na_242_1],
    };

    /// <summary>Which cards each round has on the lighthouse already, and which wait for the child.</summary>
    private static (CardForm[] Given, CardForm[] Loose) Forms(int round) => round switch
    {
        < 3 => ([CardForm.Digit], [CardForm.Dots, CardForm.Things]),
        < 5 => ([], [CardForm.Digit, CardForm.Dots, CardForm.Things]),
        5 => ([CardForm.Digit, CardForm.Dots], [CardForm.Things]),
        _ => ([CardForm.Digit, CardForm.Things], [CardForm.Dots]),
    };

    protected override void Build()
    {
        var scene = new LectureScene<FennikNormalEntry, FennikNormalShareData, StageBase>(Code);
        scene.Entry.isStartBgm = true;
        scene.CoversChanges(Color.Rgb(0x5B6FB5));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MN501_Stage>(stage =>
            {
                Backdrops.Sea.At(round.When).AddTo(stage.Node);
                (stage.target, stage.task, stage.result) = (round.Number, round.Task, s_results[i % s_results.Length]);
                stage.lever = MN501_Lever.Add(stage.Node, round.Color, new(LighthouseX, -450));
                stage.boat = NumberBoat.Add(stage.Node, round.Number, round.Color, round.Crew, new(330, -195));
                stage.sign = stage.boat.Number;
                stage.clearEffect = stage.Node.Effect(Particles.Firework, at: new(200, 100), order: 90);

                var (given, loose) = Forms(i);
                var spots = stage.lever.Places;
                foreach (var (place, form) in given.Index())
                    stage.Node.Picture(CountSlot.Face(form, round.Number, s_things[round.Number - 1], round.Color), spots[place], CountSlot.Height + (2 * Things.ShadowMargin), order: 20);
                stage.places = [.. spots.Skip(given.Length).Select(spot => Place(stage.Node, spot))];
                var numbers = loose.Select(form => (Form: form, round.Number)).Concat(round.Others.Select(other => (Form: loose[0], Number: other))).OrderBy(card => card.Number == 5 ? 0 : 1).ToArray();
                stage.cards = [.. CountSlot.Row(numbers.Length, new(230, -395)).Zip(numbers, (at, card) => 
                    CountSlot.Add(stage.Node, card.Form, card.Number, s_things[card.Number - 1], s_words[card.Form][card.Number - 1], round.Color, at, order: 50))];
            });
    }

    private static DropPlace Place(Node parent, Vector2 at)
    {
        var place = parent.Picture(CountSlot.EmptyPlace, at, CountSlot.EmptyPlace.Size.Y, order: 15).Node;
        place.Area(new(CountSlot.Width + 60, CountSlot.Height + 14));
        return place.Add<DropPlace>();
    }
}
