using static Tovana.Contents.Math.MN617.Script.MN617_SoundKey;

namespace Tovana.Contents.Math.MN617;

/// <summary>Fish travel in bubbles of ten, and some swim beside them. Once they are sea horses.</summary>
public sealed class MN617Scene : SchoolScene
{
    protected override bool TensAreTogether => true;

    protected override Ease SlideEase => Ease.Default;

    protected override SchoolSounds Keys => field ??= new([startNarr, nextNarr, noneBeside, nextNarr, nextNarr], appearExam, wrongClick, correctClick, bangBubble, moveFish, [narr10], Rest, Tens, OnlyBubbles, Needs);

    protected override IReadOnlyList<Water> Waters => field ??=
    [
        new(Daytime.Night, ["pink fish", "blue fish"], 14, [41, 14, 24]),
        new(Daytime.Day, ["fish", "green fish", "purple fish"], 26, [16, 62, 26]),
        new(Daytime.Evening, ["sea horse", "pink sea horse", "green sea horse"], 30, [30, 3, 20]),
        new(Daytime.Day, ["purple fish", "pink fish", "fish", "blue fish"], 35, [53, 35, 25]),
        new(Daytime.Night, ["green fish", "fish", "pink fish"], 28, [28, 82, 18]),
    ];
}
