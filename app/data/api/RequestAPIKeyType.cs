namespace Tovana.Common.Script.Manager.API;

/// <summary>What a request is for: names it in the log and decides who may send it.</summary>
public static class RequestAPIKeyType
{
    public const string GetCurriculumList = "GetCurriculumList", GetOverallList = "GetOverallList", GetCurationList = "GetCurationList";
    public const string GetCurrentTime = "GetCurrentTime";

    /// <summary>The terms can be read, agreed to and withdrawn from: one key for each method.</summary>
    public static string MakeGlobalUserAgreementKeyType(string requestMethodType) => requestMethodType + "_GlobalUserAgreement";
}
