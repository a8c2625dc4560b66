/*
 * Sets up a farm by day, where the cow is programmed, and the same farm in the evening for the
 * farewell. Farm draws the barn and the hay and returns the footholds that fit them; the four
 * carried animals share that one array, while the cow has a foothold of its own. Carried connects
 * an animal's refusal to the stage's SayTooHigh. Heights come from FarmPictures, so drawing and
 * footholds have to change together.
 */
using Command = Tovana.Contents.Coding.C0463.C0463PlayStage.Command;

namespace Tovana.Contents.Coding.C0463;

/// <summary>On a farm a cow does whatever the child has put into its line. The other animals can be carried onto the hay, and up into the loft.</summary>
public sealed class C0463Scene : CodingScene
{
    private const int Slots = 6;
    /// <summary>
    /// Ground is the height on which everything stands; BarnX and HayX are the middles of the two
    /// pictures, and footholds and starting places are reckoned from them.
    /// </summary>
    private const float Ground = -160, BarnX = -520, HayX = 540;

    protected override void Build()
    {
        var scene = new LectureScene<PlavoCodingPrograming_Entry, PlavoCodingPrograming_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.White);
        scene.Share.AddPhotoLight();
        scene.Stage<C0463PlayStage>(static stage =>
        {
            var farm = Farm(stage.Node, Daytime.Day);
            // Behind the others, since it is the largest: wherever it goes, all are seen.
            var cow = stage.Node.Figure(Animals.Get("cow"), new(40, Ground + 6), 0.95f);
            // The cow's only foothold lies at the height of its figure, -160 + 6 = -154, so hay
            // and loft are not among its grounds. Its order 50 has to stay below the 60 of the
            // farm's ground, or the cow would cover animals standing there.
            stage.pawn = cow.Node.Add<ProgrammingPawnController>(pawn => (pawn.figure, pawn.grounds) = (cow, [new(-2000, 2000, Ground + 6, Ground + 6) { Order = 50 }]));
            // Only its script moves it.
            stage.pawn.BeginDragPredicate += static (_, _) => false;
            // Each animal begins on one of the footholds. The chicken at (620, 80) is on the upper
            // bale, which spans x 540 to 720, and the cat at (-580, 90) is in the loft, which
            // spans x -690 to -350.
            stage.worldObjects =
            [
                Carried(stage, "sheep", new(-250, Ground), 0.72f, C0463_SoundKey.Sheep, farm, highestLevel: 1),
                Carried(stage, "dog", new(BarnX + 30, Ground), 0.6f, C0463_SoundKey.Dog, farm),
                Carried(stage, "chicken", new(HayX + 80, FarmPictures.BalesHeight + Ground), 0.62f, C0463_SoundKey.Chicken, farm),
                Carried(stage, "cat", new(BarnX - 60, FarmPictures.LoftHeight + Ground), 0.55f, C0463_SoundKey.Cat, farm),
            ];
            stage.welcomeSoundKey = C0463_SoundKey.Welcome;
            stage.AddProgram(
                Slots,
                new BlockKind(Command.Left, FarmPictures.Walk(isLeft: true), Colors.Blue),
                new BlockKind(Command.Right, FarmPictures.Walk(isLeft: false), Colors.Blue),
                new BlockKind(Command.Jump, Pose("jump", 0.45f, "up arrow"), Colors.Green),
                new BlockKind(Command.Dance, Pose("dance", 0.3f, "musical notes"), Colors.Pink),
                new BlockKind(Command.Eat, Pose("eat", 0.5f, "sheaf of rice"), Colors.Orange),
                new BlockKind(Command.Sleep, Pose("sleep", 0.5f, "zzz"), Colors.Purple));
            stage.answer = [Command.Right, Command.Jump, Command.Dance];
        });
        scene.Stage<ProgLectureOutroStage>(static stage =>
        {
            // Only the pictures are wanted here. Nothing is carried about in this stage, so the
            // footholds are dropped.
            Farm(stage.Node, Daytime.Evening);
            stage.photo = FramedPhoto.Add(stage.Node, new(130, 60), order: 100, color: Colors.Red);
            stage.Guide = Guide(stage.Node, new(-600, -480));
            stage.farewellSoundKey = C0463_SoundKey.Goodbye;
        });
    }

    /// <summary>The barn and the hay on their hill, and where an animal can stand there.</summary>
    private static Foothold[] Farm(Node stage, Daytime time)
    {
        Backdrops.HillTop.At(time).AddTo(stage);
        // Puts the foot of the drawing on the ground. The barn is 600 high, so its middle is at
        // -160 + 300 - 10 = 130, and its drawing starts 290 below the middle, at -160. The bales
        // work the same way with 131 - 10 = 121. Passing the picture's own height keeps it
        // unscaled, so LoftHeight and BalesHeight hold on the stage too.
        stage.Picture(FarmPictures.Barn, new(BarnX, Ground + (FarmPictures.Barn.Size.Y / 2) - 10), FarmPictures.Barn.Size.Y, order: 2);
        stage.Picture(FarmPictures.Bales, new(HayX, Ground + (FarmPictures.Bales.Size.Y / 2) - 10), FarmPictures.Bales.Size.Y, order: 3);
        // The bales make two steps that meet at HayX: the left one at -160 + 120 = -40, the right
        // one at 80. Level is what highestLevel is measured against, hay 1 and loft 2.
        return
        [
            new(-2000, 2000, Ground, Ground) { Order = 60 },
            new(HayX - 180, HayX, Ground + (FarmPictures.BalesHeight / 2), Ground + (FarmPictures.BalesHeight / 2)) { Order = 30, Level = 1 },
            new(HayX, HayX + 180, Ground + FarmPictures.BalesHeight, Ground + FarmPictures.BalesHeight) { Order = 30, Level = 1 },
            new(BarnX - 170, BarnX + 170, Ground + FarmPictures.LoftHeight, Ground + FarmPictures.LoftHeight) { Order = 40, Level = 2 },
        ];
    }

    /// <summary>
    /// Without highestLevel there is no limit. The sheep's limit of 1 admits the hay but not the
    /// loft.
    /// </summary>
    private static CarriedFriend Carried(C0463PlayStage stage, string animal, Vector2 at, float size, string sound, Foothold[] farm, int highestLevel = int.MaxValue)
    {
        var figure = stage.Node.Figure(Animals.Get(animal), at, size);
        // The area is 230 high around a middle at 105, so it reaches from 10 below the figure's
        // position to 220 above it.
        figure.Node.Area(new(210, 230), new(0, 105));
        return figure.Node.Add<CarriedFriend>(friend =>
        {
            (friend.figure, friend.grounds, friend.highestLevel, friend.onPickSoundKey) = (figure, farm, highestLevel, sound);
            (friend.animPicking, friend.animLanding) = ("surprise", "correct");
            friend.Refused += stage.SayTooHigh;
        });
    }

    private static ProgrammingGuide Guide(Node stage, Vector2 at)
    {
        var figure = stage.Figure(Guests.Get("grandfather"), at, 1.25f, order: 600);
        return figure.Node.Add<ProgrammingGuide>(guide => guide.figure = figure);
    }

    /// <summary>The cow in the middle of a movement.</summary>
    private static Picture Pose(string animation, float share, string sign) => BlockPictures.Pose(Animals.Get("cow"), animation, share, Pictures.Get(sign));
}
