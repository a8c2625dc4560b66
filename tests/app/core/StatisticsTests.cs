/*
 * Compares the texts that CreateInfo makes from a view with fixed ones, by the value of the whole
 * HoxenInfo. The texts are matched letter by letter, spaces included.
 */
using Tovana.Common.Script.Global.Hoxen;

namespace Tovana.App.Tests.Core;

/// <summary>The fixed texts by which the host's statistics know the app's screens.</summary>
public sealed class StatisticsTests
{
    /// <summary>
    /// A level adds a stage to the action, and a path such as math/SHAPE becomes two steps. The
    /// login description opened from itself isn't named twice.
    /// </summary>
    public static TheoryData<HomeViewEnterLogInfo, string, string> Views => new()
    {
        { new HomeViewEnterLogInfo(HomeViewType.HomeMain, EKidLevel.SixAge), "홈 메인", "UI 진입( 홈 메인 > 2단계)" },
        { new HomeViewEnterLogInfo(HomeViewType.Curriculum), "커리큘럼", "UI 진입" },
        { new AllViewEnterLogInfo("Lab"), "전체보기", "UI 진입(전체보기 > AI놀이)" },
        { new AllViewEnterLogInfo("math/SHAPE"), "전체보기", "UI 진입(전체보기 > 수학 > 도형)" },
        { new LoginDescriptionEnterLogInfo(HomeViewType.Curriculum), "로그인 설명", "UI 진입(커리큘럼 > 로그인 설명)" },
        { new LoginDescriptionEnterLogInfo(HomeViewType.LoginDescription), "로그인 설명", "UI 진입(로그인 설명)" },
    };

    [Theory]
    [MemberData(nameof(Views))]
    public void AViewTellsWhereItWasOpened(HomeViewEnterLogInfo view, string scene, string action) =>
        Assert.Equal(new HoxenInfo(scene, action, "scene"), view.CreateInfo());
}
