using Tovana.Common.Script.Global;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.Pages;

namespace Tovana.Desktop.Host;

/// <summary>
/// The computer as the app's host. Children, lists and records are kept in the data folder, and nothing about a child leaves it,
/// unless a server's address was set and parents have agreed. Then what was played goes there, too.
/// </summary>
public sealed partial class DesktopHost : AbstractNativeAPI, IDisposable
{
    private const string On = AppNetworkType.On, Off = AppNetworkType.Off;

    private Family _family = null!;
    private School _school = null!;
    private RemoteSchool? _remote;

    private string Music => _family.Settings.HasMusic ? On : Off;

    private string MobileContent => _family.Settings.HasMobileContent ? On : Off;

    /// <summary>The child who plays, as the app reads it.</summary>
    private string Child => Json.Write(_family.UserOf(_family.Chosen.Id));

    protected override void OnCreate()
    {
        _family = new Family(Game);
        _school = new School(Game, _family);
        _remote = RemoteSchool.Find(Game, _family.InstallKey);
        _family.SettingsChanged += () => AppSettingsChangedCallback(MobileContent, Music, _family.Settings.Language);
        _family.Works.CopyLeft += (kid, copy) => Copies?.Delete(kid, copy).Forget();
        // What the app itself remembers of a child.
        _family.Removed += static id =>
        {
            GameDataManager.Instance.ForgetChild(id);
            APIManager.Instance.ForgetChild(id);
        };
        Game.Services.Set<IFamily>(_family);
    }

    protected override void OnStart()
    {
        try
        {
            _family.ForgetRemoved();
            _family.Works.Tidy();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // There is another start.
            Game.Log.Warning($"[DesktopHost] {error.Message}");
        }
        FetchPictures().Forget();
    }

    public override string? ListOfThisDevice(string name) => name switch
    {
        _ when name == SaveAndLoadPath.CurriculumListName => _school.Answer(SchoolRequest.Read(RequestMethodType.Get, APIPath.GetCurriculumPath(_family.Chosen.Id, APIVersion.GetCurriculumAPI, null), null)),
        _ when name == SaveAndLoadPath.OverallListName => _school.Answer(SchoolRequest.Read(RequestMethodType.Get, APIPath.GetOverallPath(_family.Chosen.Id, APIVersion.GetOverallAPI), null)),
        _ => null,
    };

    public override void NativeCallForSetIsCellularForDownloadContent(bool enable)
    {
        try
        {
            _family.Change(_family.Settings with { HasMobileContent = enable });
        }
        catch (IOException error)
        {
            Game.Log.Warning($"[DesktopHost] {error.Message}");
        }
    }

    protected override void NativeGETRequest(APIData apiData) => Ask(apiData);
    protected override void NativePostRequest(APIData apiData) => Ask(apiData);
    protected override void NativePutRequest(APIData apiData) => Ask(apiData);
    protected override void NativeDeleteRequest(APIData apiData) => Ask(apiData);

    protected override void NativeForCheckNetwork() => CheckNetworkCallback(NetworkType.Wifi);
    protected override void NativeCallForGetUserInfo() => GetUserInfoDataCallback(true, Child);
    protected override void NativeCallForGetAppSettings() => GetAppSettingsDataCallback(MobileContent, Music, _family.Settings.Language);
    protected override void NativeCallForCheckForVersionUpdated() => CheckForVersionUpdatedCallback(false);

    /// <summary>Only a server wants to know who asks. A signature holds for one request.</summary>
    protected override void NativeCallForGetSchoolAPIHeader() => GetSchoolAPIHeaderCallback(_remote?.Login, null);

    protected override void NativeCallForGetAppInfo() =>
        GetAppInfoCallback($"{GetType().Assembly.GetName().Version}", "tovana", _family.InstallKey, Game.Device.Language);

    protected override void NativeCallForOpenNativeLoginView() => Show(FamilyPages.ChooseChild(_family), OpenNativeLoginViewCallback);
    protected override void NativeCallForOpenParentMainPage() => Show(FamilyPages.OpenParents(_family), OpenParentMainPageCallback);
    protected override void NativeCallForOpenSettingsPage() => Show(FamilyPages.OpenParents(_family), (_, _) => OpenSettingsPageCallbackCallback(true));

    protected override void NativeCallOpenTermsForSocialStatistics(string agreeType, string courseCode, string courseDetail) =>
        OpenTermsForSocialStatisticsCallback(false, "N");

    protected override void NativeCallForOpenParentReviewForCurriculumPage(ParentConfirmPageSendData parentConfirmPageSendData) =>
        Sign(parentConfirmPageSendData.kidID, parentConfirmPageSendData.roundID).Forget();

    /// <summary>Lets parents sign a round. The app waits for the answer, whatever becomes of the page.</summary>
    private async Task Sign(int kid, int round)
    {
        string? address = null;
        try
        {
            address = await FamilyPages.Sign() is { } picture ? _family.Signatures.Keep(kid, round, picture) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Game.Log.Warning($"[DesktopHost] {error.Message}");
        }
        finally
        {
            OpenParentReviewForCurriculumPageCallback(address is not null, Json.Write(new ParentConfirmPageDetailInfo { round = round, signature = address }));
        }
    }

    /// <summary>When a page is closed, the answer is who plays now. The app waits for it, whatever becomes of the page.</summary>
    private void Show(Task page, Action<bool, string> answer)
    {
        Wait().Forget();

        async Task Wait()
        {
            try
            {
                await page;
            }
            finally
            {
                answer(true, Child);
            }
        }
    }

    private string? AnswerHere(APIData request) => _school.Answer(SchoolRequest.Read(request.requestMethod!, request.path!, request.jsonData));

    private void Answer(APIData request, string? answer) => RequestSchoolAPICallback(new(
        request.requestKey!, answer is null ? SchoolAPIReceivedData.Fail : SchoolAPIReceivedData.Success, null, null, null, answer));
}
