/*
 * Pins how an id string is sorted: "-1" is not logged in, "22222" is logged in, "-2" and "12a" are
 * neither.
 */
namespace Tovana.App.Tests.Data;

public class UserTypeTests
{
    [Theory]
    [InlineData("-1", NetworkAPIUtils.EUserType.NotLogin)]
    [InlineData("22222", NetworkAPIUtils.EUserType.Login)]
    [InlineData("-2", NetworkAPIUtils.EUserType.None)]
    [InlineData("12a", NetworkAPIUtils.EUserType.None)]
    public void AnIdTellsWhetherTheChildIsLoggedIn(string id, NetworkAPIUtils.EUserType type) => Assert.Equal(type, NetworkAPIUtils.GetUserType(id));
}
