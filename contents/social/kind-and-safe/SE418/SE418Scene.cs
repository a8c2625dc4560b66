using Tovana.Contents.Social.SE418.Scripts;

namespace Tovana.Contents.Social.SE418;

/// <summary>A boy wakes up alone in a locked car. He calls, opens his belt, climbs to the wheel, and honks until somebody comes.</summary>
public sealed class SE418Scene : FriendQuizScene
{
    private const float BoySize = 1.25f, PasserSize = 1, Pavement = -290, EndHeight = 780, HugSize = 0.86f;

    private static readonly Vector2 s_backSeat = new(-500, -195), s_frontSeat = new(330, -195), s_wheel = new(560, -30), s_handleArea = new(200, 120);

    private static readonly SkeletonData s_boy = Guests.Get("boy");

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFD3E6));
        scene.Stage<WakeStage>(static stage =>
        {
            var wheel = Board(stage, s_backSeat);
            var belt = stage.Node.Picture(s_belt, s_backSeat + new Vector2(6, 95), 190, order: 32).Node;
            stage.notYet = [.. stage.notYet, (wheel, SE418_SoundKey.far), (belt, SE418_SoundKey.later)];
            (stage.mood, stage.cue, stage.story, stage.question) = (Mood.Surprised, SE418_SoundKey.wakeUp, SE418_SoundKey.narr_0, SE418_SoundKey.narr_1);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Yellow).Friend(s_boy, -40, doing: "shout").Thing("raised fist", 100, 110, 90).ToPicture(), SE418_SoundKey.narr_2, ""),
                (StoryPicture.Card(Colors.Purple).Friend(s_boy, -20, Mood.Tired, "sleep").Thing("zzz", 105, 90, 130).ToPicture(), SE418_SoundKey.narr_3, SE418_SoundKey.narr_4));
        });
        scene.Stage<BeltStage>(static stage =>
        {
            var wheel = Board(stage, s_backSeat);
            stage.belt = stage.Node.Picture(s_belt, s_backSeat + new Vector2(6, 95), 190, order: 32).Node;
            stage.notYet = [.. stage.notYet, (wheel, SE418_SoundKey.far), (stage.belt, "")];
            (stage.mood, stage.cue, stage.question, stage.thanks) = (Mood.Sad, SE418_SoundKey.sad, SE418_SoundKey.narr_5, SE418_SoundKey.narr_9);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Green).Thing(s_buckle, -20, 170, 30).Thing("backhand index pointing left", 105, 100, 90).ToPicture(), SE418_SoundKey.narr_6, ""),
                (StoryPicture.Card(Colors.Orange).Friend(s_boy, 0, Mood.Angry, "tug").ToPicture(), SE418_SoundKey.narr_7, SE418_SoundKey.narr_8));
        });
        scene.Stage<ClimbStage>(static stage =>
        {
            var wheel = Board(stage, s_backSeat);
            stage.notYet = [.. stage.notYet, (wheel, "")];
            stage.otherChaSpine = stage.Node.Figure(Guests.Get("teacher"), new(-1250, Pavement), PasserSize, order: 3);
            (stage.seat, stage.passesTo) = (s_frontSeat, -300);
            (stage.mood, stage.cue, stage.question, stage.thanks) = (Mood.Sad, SE418_SoundKey.what, SE418_SoundKey.narr_10, SE418_SoundKey.narr_14);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Blue).Thing(s_steeringWheel, 85, 150, 30).Friend(s_boy, -75, doing: "climb").ToPicture(), SE418_SoundKey.narr_11, ""),
                (StoryPicture.Card(Colors.Pink).Thing(s_seat, 60, 190).Friend(s_boy, -80, doing: "dig").ToPicture(), SE418_SoundKey.narr_12, SE418_SoundKey.narr_13));
        });
        scene.Stage<HornStage>(static stage =>
        {
            stage.wheel = Board(stage, s_frontSeat);
            stage.notYet = [.. stage.notYet, (stage.wheel, "")];
            stage.otherChaSpine = stage.Node.Figure(Guests.Get("teacher"), new(-300, Pavement), PasserSize, order: 3);
            stage.distraction = stage.Node.Picture(Pictures.Get("bird"), new(-784, 134), 90, order: 3).Node;
            (stage.mood, stage.question, stage.thanks) = (Mood.Sad, SE418_SoundKey.narr_15, SE418_SoundKey.narr_21);
            stage.OfferBelow(
                (StoryPicture.Card(Colors.Yellow).Thing(s_steeringWheel, -50, 170, 30).Thing("speaker high volume", 95, 130, 60).ToPicture(), SE418_SoundKey.narr_16, ""),
                (StoryPicture.Card(Colors.Purple).Thing(s_steeringWheel, -50, 170, 30).Thing("speaker low volume", 95, 70, 90).ToPicture(), SE418_SoundKey.narr_17, SE418_SoundKey.narr_18));
            var end = new StoryPicture(Colors.Yellow, 760, 690).Friend(Guests.Get("father"), -150, Mood.Glad, "hug", size: HugSize).Friend(s_boy, 130, Mood.Glad, "hug", looksLeft: true, size: HugSize).ToPicture();
            stage.resultObjList = [stage.Node.Picture(end, new(0, -20), EndHeight, order: 70).Node];
        });
        scene.CountsOpening();
    }

    /// <summary>The inside of the car, with the boy on one of its seats, and doors that don't open. Gives the wheel.</summary>
    private static Node Board(SE418_Stage stage, Vector2 seat)
    {
        Backdrops.CarPark.AddTo(stage.Node);
        stage.Node.Picture(s_cabin, default, s_cabin.Size.Y, order: 5);
        stage.notYet = [.. new[] { -330, 480 }.Select(x => (stage.Node.Picture(s_handle, new(x, -170), s_handle.Size.Y, order: 6).Node.Area(s_handleArea).Node, SE418_SoundKey.locked))];
        foreach (var place in new[] { s_backSeat, s_frontSeat })
            stage.Node.Picture(s_seat, place + new Vector2(-40, 70), 470, order: 8);
        stage.Node.Picture(s_childSeat, s_backSeat + new Vector2(0, 64), order: 20);
        stage.friend = stage.Node.Figure(s_boy, seat, BoySize, order: 30);
        stage.rest = "sit";
        stage.StepBack();
        return stage.Node.Picture(s_steeringWheel, s_wheel, 250, order: 34).Node;
    }

    private static readonly Color s_lining = Color.Rgb(0x52607A), s_cloth = Color.Rgb(0x7FA3C9);

    private static readonly Picture
        // One looks out through two windows; the door hides whatever is lower.
        s_cabin = Picture.Draw("inside of a car", 2400, 1080, static p =>
        {
            p.Fill(Craft.Box(0, 0, 2400, 1080), s_lining);
            p.Erase(Shape.Rounded(46, new(-1010, -50), new(-860, 400), new(-90, 400), new(-90, -50)));
            p.Erase(Shape.Rounded(46, new(20, -50), new(20, 400), new(640, 400), new(960, -50)));
            p.Fill(Craft.Box(0, -90, 2400, 40), s_lining.Lighter(0.25f));
            p.Fill(Craft.Box(0, -520, 2400, 130), s_lining.Darker(0.25f));
        }),
        s_handle = Picture.Draw("handle of a car door", 190, 44, static p => p.Solid(Craft.Box(0, 0, 190, 44, 20), s_lining.Lighter(0.4f), 6)),
        s_seat = Picture.Draw("seat of a car", 330, 470, static p =>
        {
            p.Solid(Shape.Rounded(40, new(-150, -130), new(-110, 130), new(-10, 130), new(-20, -130)), s_cloth, 10);
            p.Solid(Shape.Rounded(30, new(-106, 140), new(-96, 222), new(-12, 222), new(-8, 140)), s_cloth.Lighter(0.15f), 8);
            p.Solid(Craft.Box(10, -160, 300, 110, 40), s_cloth.Darker(0.08f), 10);
        }),
        s_childSeat = Picture.Draw("child seat", 330, 440, static p =>
        {
            p.Solid(Shape.Rounded(50, new(-112, 200), new(112, 200), new(122, 60), new(110, -60), new(150, -90), new(146, -210), new(-146, -210), new(-150, -90), new(-110, -60), new(-122, 60)), Colors.Orange, 12);
            foreach (var (y, width, height) in new[] { (130, 150, 92), (10, 140, 120), (-136, 226, 74) })
                p.Fill(Craft.Box(0, y, width, height, 28), Colors.Orange.Lighter(0.42f));
        }),
        s_steeringWheel = Picture.Draw("steering wheel", 250, 250, static p =>
        {
            p.Stroke(Shape.Circle(default, 104), Color.Rgb(0x2E3648), 26);
            p.Stroke(Shape.Draw(static o => o.Move(-100, 0).Line(100, 0)), Color.Rgb(0x2E3648), 22);
            p.Stroke(Shape.Draw(static o => o.Move(0, 0).Line(0, -100)), Color.Rgb(0x2E3648), 22);
            p.Solid(Shape.Circle(default, 44), Colors.Red, 7);
        }),
        s_belt = Picture.Draw("belt of a seat", 190, 190, static p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(-78, 58).Line(58, -66)), Color.Rgb(0x2E3648), 24);
            p.Solid(Craft.Box(60, -68, 46, 40, 8), Colors.Red, 5);
        }),
        s_buckle = Picture.Draw("buckle of a belt", 200, 170, static p =>
        {
            p.Fill(Craft.Box(-62, 20, 90, 46, 6), Color.Rgb(0x2E3648));
            p.Solid(Craft.Box(24, 8, 110, 120, 18), Color.Rgb(0x4A556C), 7);
            p.Solid(Craft.Box(40, 10, 60, 76, 12), Colors.Red, 5);
        });
}
