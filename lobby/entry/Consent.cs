namespace Tovana.Lobby.ConsentPopup.Scripts;

/// <summary>This installation's agreement to the terms, as the server keeps it.</summary>
internal static class Consent
{
    private const string Yes = "Y";

    /// <summary>Whether parents have agreed. When that can't be found out nobody is asked: the app goes on without the server.</summary>
    public static async Task<bool> IsGiven() => await Ask(EGlobalUserAgreementMethod.Research) is not { IsSuccess: true } answer || answer.jsonData == Yes;

    /// <summary>Gives the agreement or takes it back; tells whether the server took that.</summary>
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
