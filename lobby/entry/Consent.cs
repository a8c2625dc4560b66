namespace Tovana.Lobby.ConsentPopup.Scripts;

/// <summary>This installation's agreement to the terms, as the host keeps it.</summary>
internal static class Consent
{
    private const string Yes = "Y";

    /// <summary>So many seconds one waits for a host that hasn't told by which key it knows this installation.</summary>
    private const float LongestWait = 30;

    /// <summary>Whether the app asks for it. In Korea the host has pages of its own for parents, unless it is this computer.</summary>
    public static bool IsAskedHere => GameDataManager.Instance.IsGlobalVersion || Game.Current.Services.Find<IFamily>() is not null;

    /// <summary>Whether the host knows that parents haven't agreed. Where it can't tell, nobody has agreed, and they are asked at the next start.</summary>
    public static async Task<bool> IsMissing()
    {
        await Wait.Until(static () => GameDataManager.Instance.HasAppInfo).Within(LongestWait);
        return await Ask(EGlobalUserAgreementMethod.Research) is { IsSuccess: true, jsonData: not Yes };
    }

    /// <summary>Gives the agreement or takes it back; tells whether the host has kept that.</summary>
    public static async Task<bool> Send(EGlobalUserAgreementMethod method) => await Ask(method) is { IsSuccess: true };

    private static async Task<APIData?> Ask(EGlobalUserAgreementMethod method)
    {
        try
        {
            return await APIManager.Instance.RequestGlobalUserAgreement(method);
        }
        catch (APIException error)
        {
            FWDebug.LogWarning($"[Consent] {error.Message}");
            return null;
        }
    }
}
