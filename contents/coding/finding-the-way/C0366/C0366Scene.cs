using Command = Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript.PlavoEventScript_Stage.ECommandType;

namespace Tovana.Contents.Coding.C0366;

/// <summary>In the Arctic a car with a camera drives along the road, and at each animal it does what the child has written.</summary>
public sealed class C0366Scene : CodingScene
{
    private const string Opening = "C0366_opening";

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Opening] = ArcticFilm.Opening };

    private static readonly string[] s_land = ["evergreen tree", "rock", "evergreen tree", "snowman without snow", "evergreen tree"];

    private static Round[] Rounds =>
    [
        new("→→*→→→*→→", ["polar bear", "snowy owl"], [Command.Action], C0366_SoundKey.kr_c0366_po_03, C0366_SoundKey.kr_c0366_po_05_alt),
        new("→→→*↑→→*↑→→", ["reindeer", "reindeer"], [Command.Action, Command.Up], C0366_SoundKey.Up, C0366_SoundKey.kr_c0366_po_06),
        new("→→*↓→→*↓→→*↓→", ["rabbit", "wolf", "snowy owl"], [Command.Action, Command.Down], C0366_SoundKey.Down, C0366_SoundKey.kr_c0366_po_07),
        new("→*↓↓→→→→→*↓↓→→→", ["polar bear", "polar bear"], [Command.Action, Command.Down, Command.Down], C0366_SoundKey.DownTwice, C0366_SoundKey.kr_c0366_po_08),
        new("→*↑↑→→→*↑↑→→", ["reindeer", "wolf"], [Command.Action, Command.Up, Command.Up], C0366_SoundKey.UpTwice, C0366_SoundKey.kr_c0366_po_09),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xDCEFFA));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Opening));
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<C0366_PlayStage>(stage => Lay(stage, round, i));
        scene.Stage<C0366_OutroStage>(static stage =>
        {
            Backdrops.SnowField.At(Daytime.Evening).AddTo(stage.Node);
            foreach (var number in new[] { 1, 3 })
                stage.Node.Picture(ArcticPhotos.Rope, new(0, ArcticPhotos.PlaceOnRope(number).Y + 146), order: 5);
            stage.photos = [.. Rounds.Select((round, i) => stage.Node.Picture(ArcticPhotos.OnRope(round.Animals, i), ArcticPhotos.PlaceOnRope(i), order: 10 + i).Node)];
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(-560, -430), 1.2f, order: 30);
            PhotoCar.Add(stage.Node, new(330, -450), height: 150);
        });
    }

    private static void Lay(C0366_PlayStage stage, Round round, int number)
    {
        Grounds.Snow.AddTo(stage.Node);
        stage.Road(new RoutineWay(round.Way), Paving.Unpaved with { Land = Color.Rgb(0xE6F2FA) });
        var end = stage.tileMap.GetAllTile().MaxBy(static tile => tile.Node.Position.X)!.Node.Position.AsVector2();
        stage.flag = stage.Node.Picture(Pictures.Get("triangular flag"), end + (new Vector2(0.7f, 0.16f) * stage.Cell), stage.Cell * 0.6f, order: 5).Node;
        stage.AddCar();
        foreach (var (i, at) in stage.FreePlaces().Index())
            stage.Node.Picture(Pictures.Get(s_land[(i + number) % s_land.Length]), at, i % 2 == 0 ? 150 : 115, order: 4);
        stage.Put((i, at) => C0366_Animal.Add(stage, round.Animals[i], at));
        stage.photo = StampedPhoto.Add(stage.Node, ArcticPhotos.Of(round.Animals, number), Pictures.Get("star"));
        stage.AddRoutine(Pictures.Get("camera"), round.Routine);
        stage.loopLock = stage.loopBlock.ParentBlock!.Node.Picture(Pictures.Get("locked"), new(0, 50), 56, order: 40).Node;
        var script = ((PlavoCodingController)stage.codingController).scriptArea;
        stage.gear = script.Node.Picture(Pictures.Get("gear"), new((script.size.X / 2) - 60, 0), 84, order: -15).Node;
        (stage.task, stage.clear, stage.showsHand, stage.isLoopScript) = (round.Task, round.Clear, number == 0, true);
    }

    private sealed record Round(string Way, string[] Animals, Command[] Routine, string Task, string Clear);
}
