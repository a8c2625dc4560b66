using Tovana.Contents.Logic.LM407;
using Tovana.Contents.Logic.LM408.Scripts;

namespace Tovana.Contents.Logic.LM408;

/// <summary>Santa lands in the snow and visits four friends: on the ice, in a garden, with the dinosaurs and in the town.</summary>
public sealed class LM408Scene : DeliveryScene
{
    private const float PraiseSize = 0.3f, ButtonsApart = 70, ButtonsY = -42, AnswersApart = 50, AnswersY = 54;
    private const int LockOrder = 20;

    private static readonly string[] s_notes = [LM408_SoundKey.note_0, LM408_SoundKey.note_1, LM408_SoundKey.note_2];
    private static readonly Dictionary<IconEnum, string> s_replies = new() { [IconEnum.Circle] = LM408_SoundKey.fail_circle, [IconEnum.Triangle] = LM408_SoundKey.fail_triangle, [IconEnum.Cross] = LM408_SoundKey.fail_cross };

    private static (Backdrop Where, HouseLook House, SkeletonData Friend, Color[] Colors, IconEnum[] Buttons, IconEnum[] Answers, string Hello, string Look, string Question, string Told)[] Visits =>
    [
        (Backdrops.PolarLand, new(Color.Rgb(0xDDF0FA), Colors.Blue, Colors.Red, HouseLook.Dome), Guests.Get("polar bear"), [Colors.Blue, Colors.Green, Colors.Red],
            [IconEnum.Circle, IconEnum.Triangle, IconEnum.Cross], [IconEnum.Circle, IconEnum.Cross],
            LM408_SoundKey.hello_0, LM408_SoundKey.look_0, LM408_SoundKey.ask_0, LM408_SoundKey.told_0),
        (Backdrops.Garden.In(Season.Winter), new(Color.Rgb(0xFFE3B8), Colors.Orange, Colors.Blue, HouseLook.Gable), Guests.Get("monkey"), [Colors.Orange, Colors.Pink, Colors.Purple],
            [IconEnum.Cross, IconEnum.Circle, IconEnum.Triangle], [IconEnum.Triangle, IconEnum.Cross, IconEnum.Circle],
            LM408_SoundKey.hello_1, LM408_SoundKey.look_1, LM408_SoundKey.ask_1, LM408_SoundKey.told_1),
        (Backdrops.DinosaurLand.In(Season.Winter), new(Color.Rgb(0xD9A878), Colors.Brown, Colors.Yellow, HouseLook.Barn), Cast.Dozo, [Colors.Green, Colors.Green, Colors.Green],
            [IconEnum.Triangle, IconEnum.Cross, IconEnum.Circle], [IconEnum.Cross, IconEnum.Cross, IconEnum.Triangle],
            LM408_SoundKey.hello_2, LM408_SoundKey.look_2, LM408_SoundKey.ask_2, LM408_SoundKey.told_2),
        (Backdrops.Street.In(Season.Winter).At(Daytime.Night), new(Color.Rgb(0xC7CCE6), Colors.Purple, Colors.Green, HouseLook.Dome), Guests.Get("alien"), [Colors.Purple, Colors.Purple, Colors.Purple],
            [IconEnum.Circle, IconEnum.Cross, IconEnum.Triangle], [IconEnum.Triangle, IconEnum.Circle, IconEnum.Cross, IconEnum.Circle],
            LM408_SoundKey.hello_3, LM408_SoundKey.look_3, LM408_SoundKey.ask_3, LM408_SoundKey.told_3),
    ];

    protected override void Build()
    {
        var scene = BeginRound(LM408_SoundKey.hello_0);
        foreach (var visit in Visits)
        {
            var house = AddHouse(scene.Share, visit.Where, visit.House, visit.Friend, Colors.Red);
            scene.Stage<LM408_Stage>(stage =>
            {
                stage.Node.Position = house.doorLockPanel.Position;
                (stage.currentHouse, stage.keys) = (house, new Node("keys", stage.Node));
                stage.answerObjList = [.. Arrange.Row(visit.Answers.Length, AnswersApart).Select(at => LM408_Answer.Add(stage.keys, at + new Vector2(0, AnswersY), LockOrder))];
                foreach (var ((i, icon), at) in visit.Buttons.Index().Zip(Arrange.Row(visit.Buttons.Length, ButtonsApart)))
                    stage.Offer(LM408_Btn.Add(stage.keys, icon, visit.Colors[i], s_notes[i], at + new Vector2(0, ButtonsY), LockOrder), s_replies[icon]);
                (stage.notQuizItemFadeOn, stage.praiseSize, stage.answerIndexList) = (true, PraiseSize, [.. visit.Answers.Select(answer => Array.IndexOf(visit.Buttons, answer))]);
                (stage.hello, stage.look, stage.question, stage.told) = (visit.Hello, visit.Look, visit.Question, visit.Told);
            });
        }
    }
}
