namespace Tovana.Common.Script.Common;

/// <summary>Lets somebody log in on the host's page.</summary>
public static class LoginSequence
{
    /// <summary>Whether another child is logged in when the page has closed.</summary>
    public static async Task<bool> StartSequence()
    {
        var user = await APIManager.Instance.OpenLoginPage().FirstAsync();
        await Wait.EndOfNextFrame();
        var data = GameDataManager.Instance;
        if (data.EqualUserInfo(user))
            return false;
        data.SetUserInfo(user);
        return !data.IsNotLoginUser();
    }
}
