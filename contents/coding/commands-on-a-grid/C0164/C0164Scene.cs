using Command = Tovana.Contents.Coding.C0164.C0164_Stage.C0164CommandType;

namespace Tovana.Contents.Coding.C0164;

/// <summary>A valley full of dinosaurs. One does what the child tells it; the others can be carried up the mountain, through which trains run.</summary>
public sealed class C0164Scene : CodingScene
{
    private const float Ground = -160, PawnGround = -190, MountainX = 130, BelowButtons = 150, FallSpeed = 300, FingerWidth = 20;

    private static SkeletonData Pawn => Animals.Get("armoured dinosaur");

    protected override void Build()
    {
        var scene = new LectureScene<PlavoCodingPrograming_Entry, PlavoCodingPrograming_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.White);
        scene.Share.AddPhotoLight();
        scene.Stage<C0164_Stage>(static stage =>
        {
            Backdrops.DinosaurLand.AddTo(stage.Node);
            var gate = Mountain(stage.Node);
            var pawn = stage.Node.Figure(Pawn, new(-230, PawnGround), 0.72f);
            pawn.Node.Area(new(400, 230), new(0, 100));
            stage.pawn = pawn.Node.Add<ProgrammingPawnController>(own => (own.figure, own.fallSpeed, own.grounds, own.onLandSoundKey) = (pawn, FallSpeed, [new(-2000, 2000, PawnGround, PawnGround) { Order = 60 }], C0164_SoundKey.PawnLand));
            Foothold[] valley =
            [
                new(-2000, 2000, Ground - 10, Ground + 20) { Order = 30 },
                Ledge(MountainX - 270, MountainX + 270, ValleyPictures.TopHeight),
                Ledge(MountainX + 310, MountainX + 510, ValleyPictures.StepHeight),
            ];
            stage.clickableObjects =
            [
                Carried(stage.Node, "quick dinosaur", new(MountainX + 410, Ground + ValleyPictures.StepHeight), 0.6f, C0164_SoundKey.Quick, valley),
                Carried(stage.Node, "dome-headed dinosaur", new(MountainX - 150, Ground + ValleyPictures.TopHeight), 0.5f, C0164_SoundKey.DomeHead, valley),
            ];
            var flying = Carried(stage.Node, "flying dinosaur", new(-230, 270), 0.62f, C0164_SoundKey.Flying, [Air(-640, 600, 330), Air(-2000, -640, BelowButtons), Air(600, 2000, BelowButtons)]);
            flying.animRefStart = "fly";
            stage.worldObjects =
            [
                .. stage.clickableObjects,
                flying,
                Carried(stage.Node, "plated dinosaur", new(MountainX + 120, Ground + ValleyPictures.TopHeight), 0.5f, C0164_SoundKey.Plated, valley),
                Carried(stage.Node, "crested dinosaur", new(600, Ground), 0.5f, C0164_SoundKey.Crested, valley),
                LongNeck(stage.Node),
                gate,
            ];
            stage.welcomeSoundKey = C0164_SoundKey.Welcome;
            (stage.introduceSoundKey, stage.photoSoundKey) = (C0164_SoundKey.NarLectureIntro, C0164_SoundKey.Photo);
            stage.AddCoding(
                BlockKind.Any(Command.Moves, Colors.Blue, (Command.MoveLeft, ValleyPictures.Walk(Pawn, isLeft: true)), (Command.MoveRight, ValleyPictures.Walk(Pawn, isLeft: false))),
                BlockKind.Any(Command.Tails, Colors.Pink, (Command.TailRotate, ValleyPictures.Tail(Pawn, "tailswing", 0.17f)), (Command.TailWave, ValleyPictures.Tail(Pawn, "tailwave", 0.43f)), (Command.TailWhip, ValleyPictures.Tail(Pawn, "tailwhip", 0.55f))),
                new BlockKind(Command.Stomp, Pose("stomp", 0.2f, "collision"), Colors.Green),
                new BlockKind(Command.Armor, Pose("shield", 0.5f, "shield"), Colors.Yellow),
                BlockKind.Repeat());
            stage.codingController.RootBlock.nestsFrames = true;
            stage.answer = [stage.Step(Command.Moves, Command.MoveRight), Command.Tails, Command.Stomp];
        });
        scene.Stage<ProgLectureOutroStage>(static stage =>
        {
            Backdrops.DinosaurLand.At(Daytime.Evening).AddTo(stage.Node);
            stage.photo = FramedPhoto.Add(stage.Node, new(130, 60), order: 100, color: Colors.Green);
            stage.Guide = Guide(stage.Node, new(-600, -480));
            stage.Guide.soundClear = C0164_SoundKey.SFXLectureOutro;
            (stage.outroSoundKey, stage.tickSoundKey, stage.farewellSoundKey) = (C0164_SoundKey.NarLectureOutro1, C0164_SoundKey.NarLectureOutro2, C0164_SoundKey.Goodbye);
        });
    }

    /// <summary>The mountain, and behind its gate a tunnel with two trains.</summary>
    private static MountainGate Mountain(Node stage)
    {
        var foot = new Vector2(MountainX, Ground);
        var node = new Node("gate", stage) { LocalPosition = new(foot + new Vector2(0, ValleyPictures.Gate.Y / 2), 0) };
        node.Area(ValleyPictures.Gate);
        node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, 4));
        node.Picture(ValleyPictures.Tunnel, Vector2.Zero);
        new Node("opening", node).Add<SpriteMask>(static mask => mask.Sprite = new(ValleyPictures.Tunnel));
        var trains = new[] { Train(node, "train", Cast.Vezo, isLeft: true), Train(node, "blue train", Cast.Dozo, isLeft: false) };
        var wings = new[] { -1, 1 }.Select(side =>
        {
            var hinge = new Node("wing", new Node("hinge", node) { LocalPosition = new(side * ValleyPictures.Gate.X / 2, 0, 0), LocalScale = new(-side, 1, 1) });
            hinge.Picture(ValleyPictures.Wing, new(ValleyPictures.Gate.X / 4, 0), order: 10);
            return hinge;
        }).ToArray();
        stage.Picture(ValleyPictures.Mountain, foot + new Vector2(0, ValleyPictures.Mountain.Size.Y / 2 - 10), order: 5);
        return node.Add<MountainGate>(gate => (gate.wings, gate.train1, gate.train2) = (wings, trains[0], trains[1]));
    }

    /// <summary>Waits beside the gate, where one can't see it. Friends look out of its windows.</summary>
    private static Node Train(Node gate, string engine, SkeletonData driver, bool isLeft)
    {
        const float Size = 0.4f, Apart = 265;
        var side = isLeft ? -1 : 1;
        var train = new Node(engine, gate) { LocalPosition = new(side * 640, (-ValleyPictures.Gate.Y / 2) + 20, 0), LocalScale = new(-side, 1, 1) };
        foreach (var (i, friend) in new[] { driver, Cast.Bimo }.Index())
        {
            var wagon = train.Figure(Vehicles.Get(i == 0 ? engine : "wagon"), new(130 - (i * Apart), 0), Size, order: 1);
            wagon.Masking = Masking.Inside;
            wagon.Seat(friend);
            wagon.State.Set(0, "move", loop: true);
        }
        return train;
    }

    private static Foothold Air(float left, float right, float top) => new(left, right, Ground, top) { Order = 50, IsAir = true };

    private static Foothold Ledge(float left, float right, float height) => new(left, right, Ground + height, Ground + height) { Order = 12 };

    private static CarriedFriend Carried(Node stage, string animal, Vector2 at, float size, string sound, Foothold[] valley)
    {
        var figure = stage.Figure(Animals.Get(animal), at, size);
        var bounds = figure.LocalBounds.Grow(FingerWidth);
        figure.Node.Area(bounds.Size, bounds.Center);
        return figure.Node.Add<CarriedFriend>(friend =>
        {
            (friend.figure, friend.fallSpeed, friend.grounds, friend.onPickSoundKey) = (figure, FallSpeed, valley, sound);
            (friend.animPicking, friend.animLanding) = ("surprise", "land");
        });
    }

    private static ProgrammingPickableObject LongNeck(Node stage)
    {
        var figure = stage.Figure(Animals.Get("dinosaur"), new(-600, Ground + 16), 0.85f, order: 9);
        figure.Node.Area(new(300, 420), new(0, 210));
        return figure.Node.Add<ProgrammingPickableObject>(friend => (friend.figure, friend.reaction, friend.onPickSoundKey) = (figure, "correct", C0164_SoundKey.LongNeck));
    }

    private static ProgrammingGuide Guide(Node stage, Vector2 at)
    {
        var figure = stage.Figure(Cast.Rudov, at, 1.25f, order: 600);
        return figure.Node.Add<ProgrammingGuide>(guide => guide.figure = figure);
    }

    private static Picture Pose(string movement, float share, string sign) => BlockPictures.Pose(Pawn, movement, share, Pictures.Get(sign));
}
