/*
 * Sorts a user id into logged in, not logged in or neither, and from that decides whether a
 * request may go out: the first kind may send anything, the second only what the list names, the
 * third nothing.
 */
using System.Globalization;

namespace Tovana.Common.Script.Manager.API;

/// <summary>Tells children who are logged in from those who aren't, and what the latter may ask for.</summary>
public static class NetworkAPIUtils
{
    public const int NotLoginUserId = -1;

    public enum EUserType { None, Login, NotLogin }

    public static IReadOnlyList<string> NotLoginUserCallableServerAPIs { get; } =
    [
        RequestAPIKeyType.GetCurriculumList, RequestAPIKeyType.GetOverallList, RequestAPIKeyType.GetCurationList, RequestAPIKeyType.GetCurrentTime,
        .. new[] { RequestMethodType.Get, RequestMethodType.Post, RequestMethodType.Delete }.Select(RequestAPIKeyType.MakeGlobalUserAgreementKeyType),
    ];

    public static bool IsUserIdValid(string userId) => IsNotLoginUser(userId) || userId.All(char.IsAsciiDigit);

    /// <summary>
    /// Compared as a number, so " -1" and "-01" count too; a text that doesn't parse gives false.
    /// </summary>
    public static bool IsNotLoginUser(string userId) =>
        int.TryParse(userId, NumberStyles.Integer, CultureInfo.InvariantCulture, out var id) && id == NotLoginUserId;

    /// <summary>
    /// The order matters: IsUserIdValid accepts -1 as well, so asked first it would make "-1" a
    /// Login. "42" gives Login, "-7" None.
    /// </summary>
    public static EUserType GetUserType(string userId) =>
        IsNotLoginUser(userId) ? EUserType.NotLogin : IsUserIdValid(userId) ? EUserType.Login : EUserType.None;

    /// <summary>Whether the child who plays may send this request.</summary>
    public static bool IsCallableAPI(APIData apiData) => GetUserType(GameDataManager.Instance.GetKidId.ToString(CultureInfo.InvariantCulture)) switch
    {
        EUserType.Login => true,
        EUserType.NotLogin => NotLoginUserCallableServerAPIs.Contains(apiData.type),
        _ => false,
    };
}
