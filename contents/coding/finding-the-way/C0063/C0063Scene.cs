using Tovana.Contents.Coding.C0061;
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0063;

/// <summary>Long ways through the snow, which frames make short: what lies in them is done again and again.</summary>
public sealed class C0063Scene : C0061Scene
{
    private static readonly Color s_ice = Color.Rgb(0x9CCBE8);

    protected override IReadOnlyList<Trip> Trips => field ??=
    [
        InTheSnow(Wish.Eat("cookie"), [Animals.Get("arctic fox"), Cast.Veziz], ScriptStep.Repeat(3, Right)) with
        {
            Task = C0063_SoundKey.Biscuit, Clear = C0063_SoundKey.BiscuitEaten, Rounds = 3, IsNew = true,
        },
        InTheSnow(Wish.Take("sled"), [Animals.Get("polar bear"), Animals.Get("dog")], ScriptStep.Repeat(5, Left)) with
        {
            Task = C0063_SoundKey.Sledge, Clear = C0063_SoundKey.SledgeTaken, Rounds = 5,
        },
        InTheSnow(Wish.Eat("hot beverage"), [Cast.Zoder, Animals.Get("reindeer")], ScriptStep.Repeat(4, Right)) with
        {
            Task = C0063_SoundKey.Cocoa, Clear = C0063_SoundKey.CocoaDrunk, IsNew = true,
        },
        InTheSnow(Wish.Take("scarf"), [Animals.Get("owl"), Animals.Get("rabbit")], ScriptStep.Repeat(2, Right, Up)) with
        {
            Task = C0063_SoundKey.Scarf, Clear = C0063_SoundKey.ScarfTaken, Order = C0063_SoundKey.RightThenUp,
        },
        InTheSnow(Wish.Hug(Cast.Vovev), [Animals.Get("arctic fox"), Animals.Get("wolf")], ScriptStep.Repeat(3, Right, Up)) with
        {
            Task = C0063_SoundKey.Friend, Clear = C0063_SoundKey.FriendHugged, Order = C0063_SoundKey.RightThenUp,
        },
    ];

    private static Trip InTheSnow(Wish wish, IReadOnlyList<SkeletonData> watchers, params IReadOnlyList<ScriptStep> steps) => new(Grounds.Snow, steps)
    {
        Wish = wish,
        Watchers = watchers,
        Stones = s_ice,
        Around = [(Pictures.Get("evergreen tree"), 280), (Pictures.Get("snowman"), 200), (Pictures.Get("evergreen tree"), 230), (Things.SnowCastle(), 170)],
        Strewn = ["snowflake", "rock", "wood"],
    };
}
