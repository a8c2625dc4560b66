using Tovana.Contents.Social.SE421;

namespace Tovana.Contents.Social.SE623;

/// <summary>The girl asks her friends. Each says two things, and only one of them answers her.</summary>
public sealed class SE623Scene : SE421Scene
{
    protected override (Backdrop Place, (string Line, string[]? Topics)[] Story) Intro => (Backdrops.Classroom,
    [
        (SE623_SoundKey.kr_se623_ch_fe_01, null),
        (SE623_SoundKey.question, ["red question mark"]),
        (SE623_SoundKey.kr_se623_ch_fe_02, []),
    ]);

    protected override bool LooksBack => false;

    protected override IEnumerable<Round> Rounds =>
    [
        new(Backdrops.Cafe, Pictures.Get("fork and knife with plate"), "", SE623_SoundKey.kr_se623_ch_fe_03, SE623_SoundKey.kr_se623_ch_fe_06,
            (Of(Colors.Pink, Cast.Bimo, "greeting", static bimo => bimo.Wear(Pictures.Get("top hat")), size: 0.88f), SE623_SoundKey.kr_se623_ch_fe_04, SE623_SoundKey.reply_1),
            (Of(Colors.Yellow, Cast.Bimo, "eat", static bimo => bimo.Hold(Pictures.Get("bread"), 110), "honey pot"), SE623_SoundKey.kr_se623_ch_fe_05, "")),
        new(Backdrops.FarmYard, Pictures.Get("paw prints"), "", SE623_SoundKey.kr_se623_ch_fe_07, SE623_SoundKey.kr_se623_ch_fe_10,
            (Of(Colors.Orange, Cast.Dozo, "smile", thing: "rabbit"), SE623_SoundKey.kr_se623_ch_fe_08, ""),
            (Of(Colors.Purple, Cast.Dozo, "sleep", thing: "crescent moon"), SE623_SoundKey.kr_se623_ch_fe_09, SE623_SoundKey.reply_2)),
        new(Backdrops.BuildingFront.In(Season.Winter), Pictures.Get("school"), "", SE623_SoundKey.kr_se623_ch_fe_11, SE623_SoundKey.kr_se623_ch_fe_14,
            (Of(Colors.Blue, Cast.Vovev, "greeting", thing: "bus"), SE623_SoundKey.kr_se623_ch_fe_12, ""),
            (Of(Colors.Green, Cast.Vovev, "eat", static vovev => vovev.Hold(Pictures.Get("red apple"), 90)), SE623_SoundKey.kr_se623_ch_fe_13, SE623_SoundKey.reply_3)),
        new(Backdrops.Park.In(Season.Autumn), Pictures.Get("cloud with rain"), "", SE623_SoundKey.kr_se623_ch_fe_15, SE623_SoundKey.kr_se623_ch_fe_18,
            (Of(Colors.Yellow, Cast.Vezez, "greeting", thing: "birthday cake"), SE623_SoundKey.kr_se623_ch_fe_16, SE623_SoundKey.reply_4),
            (Of(Colors.Blue, Cast.Vezez, "greeting", static vezez => vezez.Hold(Pictures.Get("umbrella"), 250), size: 0.8f), SE623_SoundKey.kr_se623_ch_fe_17, "")),
        new(Backdrops.Lido, Pictures.Get("playground slide"), "", SE623_SoundKey.kr_se623_ch_fe_19, SE623_SoundKey.kr_se623_ch_fe_22,
            (Of(Colors.Blue, Cast.Zerodavi, "stay", static zerodavi => zerodavi.Put(Fit.Waist, Things.SwimRing(Colors.Yellow, Colors.Blue, isWorn: true), 90, new(0, 24))), SE623_SoundKey.kr_se623_ch_fe_20, ""),
            (Of(Colors.Green, Cast.Zerodavi, "kick", thing: "soccer ball"), SE623_SoundKey.kr_se623_ch_fe_21, SE623_SoundKey.reply_5)) { Goodbye = SE623_SoundKey.goodbye },
    ];

    /// <summary>A friend, and what it talks about.</summary>
    private static Picture Of(Color ground, SkeletonData who, string doing, Action<Skeleton>? dress = null, string? thing = null, float size = 1)
    {
        var picture = new StoryPicture(ground, PictureWidth, PictureHeight).Friend(who, thing is null ? 0 : -60, doing: doing, size: size, dress: dress);
        return (thing is null ? picture : picture.Thing(thing, 105, 130)).ToPicture();
    }
}
