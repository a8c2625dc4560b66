using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0061;

/// <summary>Vezo goes straight on over stones to things that he likes, a step for each arrow. Other lectures lead him round corners.</summary>
public class C0061Scene : CodingScene
{
    protected virtual IReadOnlyList<Trip> Trips => field ??=
    [
        new(Grounds.Lawn.In(Season.Spring), [Right])
        {
            Wish = Wish.Eat("strawberry"), Task = C0061_SoundKey.Strawberry, Clear = C0061_SoundKey.StrawberryEaten, IsNew = true,
            Watchers = [Animals.Get("rabbit"), Animals.Get("mouse")],
        },
        new(Grounds.Meadow, [Up, Up])
        {
            Wish = Wish.Take("balloon"), Task = C0061_SoundKey.Balloon, Clear = C0061_SoundKey.BalloonTaken,
            Watchers = [Animals.Get("sheep"), Animals.Get("goat")],
        },
        new(Grounds.Lawn, [Left, Left, Left])
        {
            Wish = Wish.Take("soccer ball"), Task = C0061_SoundKey.Ball, Clear = C0061_SoundKey.BallTaken,
            Watchers = [Cast.Dodu, Animals.Get("spotted dog")],
        },
        new(Grounds.Lawn.In(Season.Autumn), [Down, Down, Down])
        {
            Wish = Wish.JumpInto(WalkPictures.Puddle), Task = C0061_SoundKey.Puddle, Clear = C0061_SoundKey.PuddleSplashed,
            Watchers = [Animals.Get("duck"), Animals.Get("frog")],
        },
        new(Grounds.Meadow.In(Season.Spring), [Right, Right, Right, Right])
        {
            Wish = Wish.Hug(Cast.Bimo), Task = C0061_SoundKey.Friend, Clear = C0061_SoundKey.FriendHugged,
            Watchers = [Animals.Get("cat"), Animals.Get("cow")],
        },
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDEBA6));
        foreach (var trip in Trips)
            scene.Stage<C0061_Stage>(trip.Lay);
    }
}
