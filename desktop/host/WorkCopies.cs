using System.Globalization;
using System.Text.Json;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;

namespace Tovana.Desktop.Host;

/// <summary>The copies that a server has of the children's pictures. It has numbers of its own for them, which only its list tells.</summary>
public sealed class WorkCopies(RemoteSchool server, CourseWorks works)
{
    /// <summary>Sends a copy of the picture that was just kept here.</summary>
    /// <param name="request">That with which it came.</param>
    public async Task Send(APIData request)
    {
        var kid = SchoolRequest.Read(request.requestMethod!, request.path!, null).Kid;
        var picture = works.Of(kid, null)[0];
        // Before it goes: the app may be closed before the server has told the number.
        works.SetCopy(picture.uniqueKey, CourseWorks.OnItsWay);
        if (await server.Answer(request) is not null)
            await Find(kid, picture);
    }

    /// <summary>Deletes the copy of a picture that was thrown away. If the server can't be reached, it is asked again at the next start.</summary>
    /// <param name="kid">Whose it was.</param>
    /// <param name="copy">Its number there.</param>
    public async Task Delete(int kid, int copy)
    {
        var request = new APIData { type = RequestAPIKeyType.DeleteCourseWork, requestMethod = RequestMethodType.Delete, path = APIPath.DeleteCourseWorkPath(copy) };
        // A server also refuses what it has deleted before, if only its answer was lost.
        if (await server.Answer(request) is not null || (await ListOf(kid) is { } list && !list.Exists(left => left.uniqueKey == copy)))
            works.ForgetCopy(copy);
    }

    /// <summary>Deletes copies of which the server hasn't heard yet, and asks for the numbers that were not told any more when the app was closed.</summary>
    public async Task CatchUp()
    {
        foreach (var (kid, copy) in works.CopiesLeft)
            await Delete(kid, copy);
        // The latest copy has the highest number.
        foreach (var (kid, picture) in works.Sent.Reverse())
            await Find(kid, picture);
    }

    /// <summary>Brings the pictures here that the server alone has, from before they were kept on this computer. Tells whether all have come.</summary>
    public async Task<bool> Fetch(int kid)
    {
        if (await ListOf(kid) is not { } list)
            return false;
        var hasAll = true;
        foreach (var copy in list.OrderByDescending(static copy => copy.registerDate, StringComparer.Ordinal))
        {
            if (works.Copies.Contains(copy.uniqueKey) || Web.Secure(copy.imagePath ?? "") is null)
                continue;
            // What a child has just painted is there twice, until its number is known.
            hasAll &= !works.Sent.Any(sent => sent.Picture.id == copy.id) && await Fetch(kid, copy);
        }
        return hasAll;
    }

    private async Task<bool> Fetch(int kid, CourseWorkInfo copy)
    {
        try
        {
            return works.Adopt(kid, copy, await APIUtils.DownloadPicture(copy.imagePath!));
        }
        catch (Exception error) when (error is UnityWebRequestErrorException or IOException)
        {
            // It isn't there, or there is no room for it here.
            return false;
        }
    }

    private async Task Find(int kid, CourseWorkInfo picture)
    {
        // Somebody else may have found it meanwhile.
        if (await ListOf(kid) is not { } list || works.CopyOf(picture.uniqueKey) is null or > 0)
            return;
        works.SetCopy(picture.uniqueKey, list.Where(copy => copy.id == picture.id && !IsOlder(copy, picture)).Select(static copy => copy.uniqueKey).Except(works.Copies).DefaultIfEmpty().Max());
    }

    /// <summary>An older picture of the same lecture may be there alone. A server can live in another time zone, so a day more or less tells nothing.</summary>
    private static bool IsOlder(CourseWorkInfo copy, CourseWorkInfo picture) => DateOf(copy) < DateOf(picture)?.AddDays(-1);

    private static DateTime? DateOf(CourseWorkInfo work) => DateTime.TryParse(work.registerDate, CultureInfo.InvariantCulture, out var date) ? date : null;

    /// <summary>Null when the server doesn't tell.</summary>
    private async Task<List<CourseWorkInfo>?> ListOf(int kid)
    {
        var list = await server.Answer(new APIData { type = RequestAPIKeyType.GetCourseWork, requestMethod = RequestMethodType.Get, path = APIPath.GetCourseWorkPath(kid, null) });
        try
        {
            return Json.Read<List<CourseWorkInfo>>(list ?? "");
        }
        catch (JsonException)
        {
            // That is no list.
            return null;
        }
    }
}
