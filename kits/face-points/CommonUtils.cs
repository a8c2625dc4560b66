namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>Finds out whether anything of a child may be collected.</summary>
public static class CommonUtils
{
    private const string NoLecture = "Dummy___";

    /// <summary>True only for a child who is old enough and whose parents have agreed; they are asked if they weren't before.</summary>
    public static async Task<bool> CheckCollectAgreeStatus(ParentConfirmViewController confirmViewController, EAgreementCategory agreeCategory)
    {
        var api = APIManager.Instance;
        var code = GetCurrentLectureCode(NoLecture);
        try
        {
            if ((await api.GetUserIsUnder14Age())?.jsonData != "false")
                return false;
            return Read((await api.GetSocialLectureDataCollectAgreeStatus(code))?.jsonData) switch
            {
                EAgreeStatus.Y => true,
                EAgreeStatus.None => await confirmViewController.Show().LastOrDefaultAsync()
                    && Read((await api.OpenTermsForSocialStatistics($"{agreeCategory}", code, "").LastOrDefaultAsync())?.agreementStatus) == EAgreeStatus.Y,
                _ => false,
            };
        }
        catch (APIException error)
        {
            FWDebug.LogError($"GetUserIsUnder14Age or GetSocialLectureDataCollectAgreeStatus -> APIException::{error.ErrorType})");
            return false;
        }
    }

    public static string GetCurrentLectureCode(string fallback) => GameDataManager.Instance.CurrentSceneDataInfo?.courseCode ?? fallback;

    private static EAgreeStatus? Read(string? status) => Enum.TryParse<EAgreeStatus>(status, out var read) && Enum.IsDefined(read) ? read : null;
}
