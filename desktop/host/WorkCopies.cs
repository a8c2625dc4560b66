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
        if (await server.Answer(request) is null)
            return;
        var list = await server.Answer(new APIData { type = RequestAPIKeyType.GetCourseWork, requestMethod = RequestMethodType.Get, path = APIPath.GetCourseWorkPath(kid, null) });
        var copy = Read(list).Where(copy => copy.id == picture.id).Select(static copy => copy.uniqueKey).Except(works.Copies).DefaultIfEmpty().Max();
        // The child may have thrown it away meanwhile.
        if (copy > 0 && !works.SetCopy(picture.uniqueKey, copy))
            await Delete(copy);
    }

    /// <summary>Deletes a copy, if the server can be reached.</summary>
    /// <param name="copy">Its number there.</param>
    public Task Delete(int copy) =>
        server.Answer(new APIData { type = RequestAPIKeyType.DeleteCourseWork, requestMethod = RequestMethodType.Delete, path = APIPath.DeleteCourseWorkPath(copy) });

    private static List<CourseWorkInfo> Read(string? list)
    {
        try
        {
            return Json.Read<List<CourseWorkInfo>>(list ?? "") ?? [];
        }
        catch (JsonException)
        {
            // That is no list.
            return [];
        }
    }
}
