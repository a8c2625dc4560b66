using Tovana.Contents.Math.MO666;
using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Contents.Math.MO679;

/// <summary>A bear comes down from a snowy mountain. All its sums have two-digit numbers.</summary>
public sealed class MO679Scene : MO666Scene
{
    protected override SkeletonData Hero => Cast.Rudov;

    protected override Season Season => Season.Winter;

    protected override Backdrop Home => Backdrops.Kitchen.In(Season.Winter);

    protected override Picture? Treat => Pictures.Get("steaming bowl");

    protected override string SecondNarration => MO679_SoundKey.kr_mo679_na_01;

    protected override int CorrectCountForSuccess => 4;

    protected override MathTypeStageCountPair[] Kinds(FennikArithmeticStageController game)
    {
        var columns = AddQuestions<FennikMinusMathType23>(game, 1);
        return
        [
            new(_ => columns, OfEachKind, static (asked, _) => MinusMathType_5(asked)),
            new(_ => columns, OfEachKind, static (asked, _) => MinusMathType_6(asked)),
            new(_ => columns, OfEachKind, static (asked, _) => MinusMathType_7(asked)),
        ];
    }
}
