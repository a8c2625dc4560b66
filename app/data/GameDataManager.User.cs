namespace Tovana.Common.Script.Manager.GameData;

/// <content>The child who plays.</content>
public sealed partial class GameDataManager
{
    private readonly Subject<UserDataInfo> _userInfoSubject = new();
    private UserDataInfo? _userInfo;

    /// <summary>The child who plays; as long as nobody is logged in, one without an account.</summary>
    public UserDataInfo UserInfo
    {
        get => _userInfo ??= CreateDefaultUserDataInfo();
        set
        {
            var isOther = !EqualUserInfo(value);
            _userInfo = value;
            if (isOther)
                _userInfoSubject.OnNext(value);
        }
    }

    /// <summary>Tells of each other child, or of another level or name.</summary>
    public Observable<UserDataInfo> UserInfoObservable => _userInfoSubject;

    public int GetKidId => UserInfo.id;

    public bool IsSignIn => UserInfo is not null;

    /// <summary>A child without an account.</summary>
    public static UserDataInfo CreateDefaultUserDataInfo() => new()
    {
        id = NetworkAPIUtils.NotLoginUserId,
        nickname = Game.Current.Locales.Text("DefaultProfileNickName"),
        gender = KidGender.Male,
        profile = CurriculumCharacterType.BIMO,
        level = new LevelInfo { current = SixAge(), next = SixAge() },
        isPlayedIntro = true,
    };

    public bool IsNotLoginUser() => UserInfo.id == NetworkAPIUtils.NotLoginUserId;

    /// <summary>Whether this is the child who plays, with the same name, face and level.</summary>
    public bool EqualUserInfo(UserDataInfo? userDataInfo) =>
        userDataInfo is not null && _userInfo?.level is { } level && level.EqualCurrent(userDataInfo.level) && KeyOf(_userInfo).Equals(KeyOf(userDataInfo));

    /// <summary>Another child plays, or none with an account.</summary>
    public void SetUserInfo(UserDataInfo? userDataInfo) => SetUserInfo(userDataInfo is null ? null : Json.Write(userDataInfo));

    /// <summary>Another child plays, told by a JSON text. One that can't be read changes nothing.</summary>
    public void SetUserInfo(string? json)
    {
        var user = string.IsNullOrEmpty(json) ? null : Json.Read<UserDataInfo>(json);
        UserInfoChangeResetData();
        UserInfo = user ?? CreateDefaultUserDataInfo();
        homeDataInfo.ResetData(KidLevel.ToEKidLevel(UserInfo.level?.current?.code));
    }

    /// <summary>Forgets where the child before was.</summary>
    public void UserInfoChangeResetData() => (PrevSceneDataInfo, IsCompletedOnceInCurriculum) = (null, false);

    private static LevelDataInfo SixAge() => new() { title = KidLevelTitle.SixAge, code = KidLevel.SixAge };

    private static object KeyOf(UserDataInfo user) => (
        user.id, user.nickname, user.gender, user.profile, user.isPlayedIntro, user.playIntroDate, user.forcedChange, user.forcedChangeDate, user.registerDate);
}
