using Tovana.Contents.Logic.LM407;
using Tovana.Contents.Logic.LM408.Data;
using Tovana.Contents.Logic.LM408.Scripts;
using Tovana.Contents.Logic.Remembering;

namespace Tovana.Contents.Logic.LM408;

/// <summary>Santa flies round the world: to the ice, the sea, the dinosaurs and the moon.</summary>
public sealed class LM408Scene : DeliveryScene
{
    private const float PraiseSize = 0.3f, ButtonsApart = 70, ButtonsY = -42, AnswersApart = 50, AnswersY = 54;
    private const int LockOrder = 20;

    private static readonly string[] s_notes = [LM408_SoundKey.note_0, LM408_SoundKey.note_1, LM408_SoundKey.note_2];
    private static readonly string[] s_replies = [LM408_SoundKey.fail_circle, LM408_SoundKey.fail_triangle, LM408_SoundKey.fail_cross];

    private static (Backdrop Where, HouseLook House, SkeletonData Friend, Color[] Colors, IconEnum[] Buttons, IconEnum[] Answers, string Hello, string Look, string Question, string Told)[] Visits =>
    [
        (Backdrops.IceFloes, new(Color.Rgb(0xDDF0FA), Colors.Blue, Colors.Red, HouseLook.Dome), Guests.Get("polar bear"), [Colors.Blue, Colors.Green, Colors.Red],
            [IconEnum.Circle, IconEnum.Triangle, IconEnum.Cross], [IconEnum.Circle, IconEnum.Cross],
            LM408_SoundKey.hello_0, LM408_SoundKey.look_0, LM408_SoundKey.ask_0, LM408_SoundKey.told_0),
        (Backdrops.Beach, new(Color.Rgb(0xFFE3B8), Colors.Orange, Colors.Blue, HouseLook.Gable) { Cover = Color.Rgb(0xE9C878) }, Guests.Get("monkey"), [Colors.Orange, Colors.Pink, Colors.Purple],
            [IconEnum.Cross, IconEnum.Circle, IconEnum.Triangle], [IconEnum.Triangle, IconEnum.Cross, IconEnum.Circle],
            LM408_SoundKey.hello_1, LM408_SoundKey.look_1, LM408_SoundKey.ask_1, LM408_SoundKey.told_1),
        (Backdrops.DinosaurLand, new(Color.Rgb(0xD9A878), Colors.Brown, Colors.Yellow, HouseLook.Barn) { Cover = Color.Rgb(0x7CC95E) }, Cast.Dozo, [Colors.Green, Colors.Green, Colors.Green],
            [IconEnum.Triangle, IconEnum.Cross, IconEnum.Circle], [IconEnum.Cross, IconEnum.Cross, IconEnum.Triangle],
            LM408_SoundKey.hello_2, LM408_SoundKey.look_2, LM408_SoundKey.ask_2, LM408_SoundKey.told_2),
        (Backdrops.Space, new(Color.Rgb(0xC7CCE6), Colors.Purple, Colors.Green, HouseLook.Dome) { Cover = Color.Rgb(0xE4E1F5) }, Guests.Get("alien"), [Colors.Purple, Colors.Purple, Colors.Purple],
            [IconEnum.Circle, IconEnum.Cross, IconEnum.Triangle], [IconEnum.Triangle, IconEnum.Circle, IconEnum.Cross, IconEnum.Circle],
            LM408_SoundKey.hello_3, LM408_SoundKey.look_3, LM408_SoundKey.ask_3, LM408_SoundKey.told_3),
    ];

    protected override void Build()
    {
        var scene = BeginRound();
        scene.CoversChanges(Color.Rgb(0x3D4A86));
        foreach (var visit in Visits)
            scene.Stage<LM408_Stage>(stage =>
            {
                visit.Where.AddTo(stage.Node);
                var house = stage.currentHouse = AddHouse(stage.Node, visit.House, visit.Friend, Colors.Red);
                var panel = house.doorLockPanel;
                stage.answerObjList = [.. Arrange.Row(visit.Answers.Length, AnswersApart).Select(at => LM408_Answer.Add(panel, at + new Vector2(0, AnswersY), LockOrder))];
                foreach (var ((i, icon), at) in visit.Buttons.Index().Zip(Arrange.Row(visit.Buttons.Length, ButtonsApart)))
                    stage.Offer(LM408_Btn.Add(panel, icon, visit.Colors[i], s_notes[i], at + new Vector2(0, ButtonsY), LockOrder), s_replies[(int)icon]);
                (stage.notQuizItemFadeOn, stage.praiseSize, stage.answerIndexList) = (true, PraiseSize, [.. visit.Answers.Select(answer => Array.IndexOf(visit.Buttons, answer))]);
                (stage.hello, stage.look, stage.question, stage.told) = (visit.Hello, visit.Look, visit.Question, visit.Told);
            });
    }
}
