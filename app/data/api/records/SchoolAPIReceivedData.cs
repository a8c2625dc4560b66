namespace Tovana.Common.Script.Manager.API;

/// <summary>The host's answer to a request. Only "SUCCESS" is one.</summary>
public sealed record SchoolAPIReceivedData(
    string requestKey, string? appResult, string? appErrorCode, string? appErrorMessage, string? httpStatusCode, string? apiResponse)
{
    public const string Success = "SUCCESS", Fail = "FAIL";
}
