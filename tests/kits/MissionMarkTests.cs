using Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

namespace Tovana.Kits.Tests;

/// <summary>The stars of a mission.</summary>
public sealed class MissionMarkTests : RunningApp
{
    [Fact]
    public void WhileTheChildCodesNoMarksAreSeen()
    {
        var controller = ExpStageProgressController.Add(6, coding: [2, 3, 4, 5]);
        var marks = controller.stageState;
        controller.Init();
        var seen = new List<string>();
        for (var i = 0; i < 6; i++)
        {
            if (i > 0)
                controller.SetNextStageProgress();
            Step(0.6f);
            seen.Add(string.Concat(marks.stepItems.Where(static mark => mark.Node.IsActive).Select(static mark => mark.IsActiveItem ? '*' : '.')));
        }
        Assert.Equal(["*.....", "", "", "", "", "******"], seen);
        Assert.Throws<ArgumentException>(() => marks.Init(1));
    }
}
