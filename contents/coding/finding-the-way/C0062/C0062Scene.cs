using Tovana.Contents.Coding.C0061;
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0062;

/// <summary>At the beach each way has a corner: one arrow comes first, then the other.</summary>
public sealed class C0062Scene : C0061Scene
{
    private static readonly Color s_stones = Color.Rgb(0x9DB8CC);

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        AtTheBeach(Wish.Eat("soft ice cream"), [Cast.Komi, Animals.Get("turtle")], Right, Up) with
        {
            Task = C0062_SoundKey.IceCream, Clear = C0062_SoundKey.IceCreamEaten, Order = C0062_SoundKey.RightThenUp, IsNew = true,
        },
        AtTheBeach(Wish.Take("spiral shell"), [Animals.Get("penguin"), Cast.Ziri], Right, Right, Down) with
        {
            Task = C0062_SoundKey.Shell, Clear = C0062_SoundKey.ShellTaken, Order = C0062_SoundKey.RightThenDown,
        },
        AtTheBeach(Wish.Eat("watermelon"), [Animals.Get("elephant"), Animals.Get("duck")], Up, Left, Left) with
        {
            Task = C0062_SoundKey.Watermelon, Clear = C0062_SoundKey.WatermelonEaten, Order = C0062_SoundKey.UpThenLeft,
        },
        AtTheBeach(Wish.JumpInto(Things.PaddlingPool()), [Guests.Get("mother"), Animals.Get("frog")], Left, Left, Down, Down) with
        {
            Task = C0062_SoundKey.Pool, Clear = C0062_SoundKey.PoolSplashed, Order = C0062_SoundKey.LeftThenDown,
        },
        AtTheBeach(Wish.Hug(Cast.Dodu), [Animals.Get("turtle"), Cast.Vuda], Up, Up, Right, Right, Right) with
        {
            Task = C0062_SoundKey.Friend, Clear = C0062_SoundKey.FriendHugged, Order = C0062_SoundKey.UpThenRight,
        },
    ];

    private static Trip AtTheBeach(Wish wish, IReadOnlyList<SkeletonData> watchers, params IReadOnlyList<ScriptStep> steps) => new(Grounds.Sand, steps)
    {
        Wish = wish,
        Watchers = watchers,
        Stones = s_stones,
        Around = [(Pictures.Get("palm tree"), 280), (Things.SandCastle(), 170), (Pictures.Get("umbrella on ground"), 200), (Pictures.Get("palm tree"), 230)],
        Strewn = ["spiral shell", "herb", "crab", "rock"],
    };
}
