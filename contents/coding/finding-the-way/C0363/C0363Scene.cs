using Command = Tovana.Contents.Coding.C0363.C0363PlayStage.Command;

namespace Tovana.Contents.Coding.C0363;

/// <summary>At the north pole a polar bear does whatever the child has put into its line.</summary>
public sealed class C0363Scene : CodingScene
{
    private const int Slots = 5;

    /// <summary>How high feet stand at the back of the snow.</summary>
    private const float Back = -120, Top = 400;

    /// <summary>The bear begins with the ninth.</summary>
    private static readonly float[] s_sizes = [0.4f, 0.45f, 0.5f, 0.57f, 0.65f, 0.73f, 0.82f, 0.91f, 1, 1.14f, 1.28f, 1.43f, 1.58f, 1.74f];

    protected override void Build()
    {
        var scene = new LectureScene<PlavoCodingPrograming_Entry, PlavoCodingPrograming_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.White);
        scene.Share.AddPhotoLight();
        scene.Stage<C0363PlayStage>(static stage =>
        {
            Backdrops.SnowField.AddTo(stage.Node);
            // Above the blocks all stay wherever they are put.
            Foothold[] snow = [new(-900, 900, -190, Top) { Order = 30 }];
            // Behind those who are carried, since it is the largest: wherever they go, all are seen.
            var bear = stage.Node.Figure(Animals.Get("polar bear"), new(0, Back), 1.15f);
            bear.Node.Area(new(420, 330), new(0, 150));
            stage.pawn = bear.Node.Add<ProgrammingPawnController>(pawn => (pawn.figure, pawn.animRefStart, pawn.grounds, pawn.onPickSoundKey) = (bear, "sit", [new(-900, 900, -190, Top) { Order = 20 }], C0363_SoundKey.Bear));
            (stage.pawn.scaleStepList, stage.pawn.initScaleStepIndex) = (s_sizes, 8);
            stage.worldObjects =
            [
                Carried(stage.Node, "harp seal", new(-560, -150), snow),
                Carried(stage.Node, "reindeer", new(560, Back), snow),
                Tapped(stage.Node, "snowy owl", new(-330, -60), C0363_SoundKey.Owl, 9),
            ];
            stage.guide = Guide(stage.Node, new(-560, -500));
            stage.welcomeSoundKey = C0363_SoundKey.Welcome;
            stage.AddProgram(
                Slots,
                new BlockKind(Command.Stand, Pose("idle"), Colors.Blue),
                new BlockKind(Command.Sit, Pose("sit"), Colors.Green),
                new BlockKind(Command.LieDown, Pose("sleep"), Colors.Purple),
                new BlockKind(Command.Grow, Things.Button(Symbol.Plus, Colors.Orange), Colors.Orange),
                new BlockKind(Command.Shrink, Things.Button(Symbol.Minus, Colors.Pink), Colors.Pink));
            stage.answer = [Command.Stand, Command.Grow, Command.LieDown];
        });
        scene.Stage<ProgLectureOutroStage>(static stage =>
        {
            Backdrops.SnowField.At(Daytime.Evening).AddTo(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(130, 60), order: 10);
            stage.Guide = Guide(stage.Node, new(-600, -480));
            // Has taken it, and is still there.
            stage.Guide.enterOffsetY = 0;
            stage.farewellSoundKey = C0363_SoundKey.Goodbye;
        });
    }

    /// <summary>The further away it is put down, the smaller it looks.</summary>
    private static CarriedFriend Carried(Node stage, string animal, Vector2 at, Foothold[] snow)
    {
        var figure = stage.Figure(Animals.Get(animal), at);
        figure.Node.Area(new(230, 270), new(0, 125));
        return figure.Node.Add<CarriedFriend>(friend => (friend.figure, friend.grounds, friend.sizes) = (figure, snow, (0.85f, 0.34f)));
    }

    private static ProgrammingPickableObject Tapped(Node stage, string animal, Vector2 at, string sound, int order)
    {
        var figure = stage.Figure(Animals.Get(animal), at, 0.7f, order);
        figure.Node.Area(new(180, 200), new(0, 90));
        return figure.Node.Add<ProgrammingPickableObject>(friend => (friend.figure, friend.reaction, friend.onPickSoundKey) = (figure, "correct", sound));
    }

    private static ProgrammingGuide Guide(Node stage, Vector2 at)
    {
        var figure = stage.Figure(Cast.Vezez, at, 1.25f, order: 600);
        return figure.Node.Add<ProgrammingGuide>(guide => guide.figure = figure);
    }

    /// <summary>The bear as it stands after a command.</summary>
    private static Picture Pose(string animation) => BlockPictures.Pose(Animals.Get("polar bear"), animation, 0.5f);
}
