using Tovana.Contents.Math.MO655.Scripts;

namespace Tovana.Contents.Math.MO655;

/// <summary>Friends build an igloo, and fetch the ice for it with a sledge.</summary>
public sealed class MO655Scene : TakeAwayScene
{
    private const float AnswersApart = 225, IglooSize = 0.8f;

    private static readonly Vector2 s_igloo = new(-565, -155), s_answers = new(-60, -330);

    protected override IReadOnlyList<TakeAwayRound> Rounds => field ??=
    [
        Round(12, 4, Backdrops.SnowField, Cast.Vovev, MO655_SoundKey.kr_mo655_na3_02, MO655_SoundKey.kr_mo655_na3_05, MO655_SoundKey.kr_mo655_na3_07),
        Round(13, 6, Backdrops.SnowField, Cast.Veziz, MO655_SoundKey.kr_mo655_na3_09, MO655_SoundKey.kr_mo655_na3_11, MO655_SoundKey.kr_mo655_na3_12),
        Round(16, 7, Backdrops.SnowField.At(Daytime.Evening), Cast.Zerodavi, MO655_SoundKey.kr_mo655_na3_14, MO655_SoundKey.kr_mo655_na3_16, MO655_SoundKey.kr_mo655_na3_17),
        Round(15, 9, Backdrops.SnowField.At(Daytime.Night), Cast.Rudov, MO655_SoundKey.kr_mo655_na3_19, MO655_SoundKey.kr_mo655_na3_21, MO655_SoundKey.kr_mo655_na3_22),
    ];

    protected override void Build() =>
        Build<MO655_Stage>(cover: Color.Rgb(0xD6ECF8), wood: Color.Rgb(0x7FA8C9), boxColor: Colors.Red, color: Color.Rgb(0x86D3F5), (stage, step) =>
        {
            var look = Igloo.Draw(step + 2);
            stage.igloo = stage.Node.Picture(look, s_igloo, look.Size.Y * IglooSize, order: 5);
            stage.grownIgloo = Igloo.Draw(step + 3);
            var runners = Igloo.Runners(stage.box.Size.X);
            stage.box.Node.Picture(runners, new(0, -stage.box.Size.Y / 2), order: 5);
            stage.box.Away = -stage.box.Away;
            stage.secondClicks = new Node("answers", stage.Node) { LocalPosition = new(s_answers, 0) }.Add<AnswerRow>();
            var (left, lowest) = (stage.round.Left, stage.round.Left - ((step + 1) % 3));
            stage.secondClicks.Set(Enumerable.Range(lowest, 3).Select(number => Card(stage.secondClicks.Node, number)), AnswersApart, answer => answer.Name == $"{left}");
        });

    private static TakeAwayRound Round(int whole, int taken, Backdrop where, SkeletonData friend, string wish, string task, string rest) =>
        new(whole, taken, where, friend, wish, MO655_SoundKey.kr_mo655_na3_03, MO655_SoundKey.kr_mo655_na3_04, task, rest);

    private static Node Card(Node row, int number)
    {
        var look = Things.Card($"{number}", Colors.Blue, 190, 190);
        var card = row.Picture(look, Vector2.Zero, order: 40).Node;
        card.Name = $"{number}";
        return card;
    }
}
