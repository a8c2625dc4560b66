using Tovana.Modules.Pabbo.Achievements;

namespace Tovana.Kits.Tests;

public sealed class AchievementTests : GameTests
{
    [Fact]
    public void EachAchievementIsToldOnceInPlaceOfTheOneBefore()
    {
        SceneBasics.Add();
        var banner = new Node("lecture").Add<PabboAchievement>();
        banner.ON(PabboACHIEVEMENT._2, "fast");
        Run(2);
        banner.ON(PabboACHIEVEMENT._3, "backwards");
        Run(2);
        Assert.Equal(["backwards"], Game.Scenes.FindAll<TextGraphic>().Select(static text => text.Text).Where(static text => text.Length > 0));
        Run(4);
        Assert.False(banner.IsActive);
        banner.ON(PabboACHIEVEMENT._2);
        Assert.False(banner.IsActive);
        banner.ON(PabboACHIEVEMENT.NOTHING, "again");
        Assert.True(banner.IsActive);
    }
}
