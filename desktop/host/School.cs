using Tovana.Common.Script.Global;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;

namespace Tovana.Desktop.Host;

/// <summary>Answers from the data folder what a server would be asked: lists, records of plays, favourites and pictures.</summary>
public sealed class School(Game game, Family family)
{
    private const string Done = "", Get = RequestMethodType.Get, Post = RequestMethodType.Post, Put = RequestMethodType.Put, Delete = RequestMethodType.Delete;

    /// <summary>The answer's text, or null when there is none: an unknown request, or a child that isn't here.</summary>
    public string? Answer(SchoolRequest request) => (request.Method, request.Path) switch
    {
        (Get, ["v1", "school", "curriculum"]) => Json.Write(Curriculum(request)),
        (Get, ["v3", "school", "overall"]) => Json.Write(LectureLists.OverAll(PlaysOf(request.Kid))),
        (Get, ["v1", "school", "curation"]) => Json.Write(LectureLists.Curations(PlaysOf(request.Kid), LevelOf(request))),
        (Get, ["v1", "school", "social", "user", "youth"]) => "true",
        (Get, ["v1", "school", "social", "collect", "agree", _]) => "N",
        (Get, ["global", "school", "v1", "time"]) => TimeStamp.Now,
        (_, ["global", "school", "v1", "user", "agree"]) => Agreement(request.Method),
        (Delete, ["v1", "school", "courseWork", var key]) => family.Works.Delete(SchoolRequest.NumberOf(key)) ? Done : null,
        _ => KidOf(request) is var kid && family.Knows(kid) ? Answer(request, kid) : null,
    };

    /// <summary>What is asked about one child of the family.</summary>
    private string? Answer(SchoolRequest request, int kid)
    {
        switch (request.Method, request.Path)
        {
            case (Post, ["v1", "school", ("curriculum" or "overall") and var list, var lecture, "progress"]):
                return family.PlaysOf(kid).Add(list, SchoolRequest.NumberOf(lecture), request.Body) ? Done : null;
            case (Post, ["v1", "school", var list, var lecture, "courseWork"]):
                return family.Works.Add(kid, list, SchoolRequest.NumberOf(lecture), request.Body) ? Done : null;
            case (Get, ["v1", "school", "courseWork", _]):
                return Json.Write(family.Works.Of(kid, request.Query.GetValueOrDefault("type")));
            case (Get, ["v1", "school", "bookmark", _]):
                return Json.Write(family.FavouritesOf(kid));
            case (Post or Put, ["v1", "school", "bookmark"]):
                if (LectureLists.CodeOf(request.Number("courseId")) is not { } code)
                    return null;
                family.Like(kid, code, request.Method == Post);
                return Done;
            case (Put, ["v1", "school", "kids", _, "intro"]):
                family.HasSeenIntro(kid);
                return Done;
            case (Put, ["v1", "school", "kids", _, "upgrade"]):
                return family.Raise(kid, request.Query.GetValueOrDefault("level", "")) ? Json.Write(family.UserOf(kid)) : null;
            case (Put, ["v1", "school", "kids", _, "forcedChange"]):
                family.HasCelebrated(kid);
                return Done;
            case (Post, ["v1", "school", "kids", "join", _]):
                return Done;
            default:
                game.Log.Warning($"{request.Method} {string.Join('/', request.Path)} has no answer on this computer.");
                return null;
        }
    }

    /// <summary>The child that a request names in its query or in its path.</summary>
    private static int KidOf(SchoolRequest request) => request switch
    {
        { Kid: > 0 and var kid } => kid,
        { Path: [.., "kids", "join", var kid] } => SchoolRequest.NumberOf(kid),
        { Path: [.., "kids", var kid, _] } => SchoolRequest.NumberOf(kid),
        { Path: [.., "courseWork" or "bookmark", var kid] } => SchoolRequest.NumberOf(kid),
        _ => 0,
    };

    private List<Curriculum> Curriculum(SchoolRequest request)
    {
        var rounds = LectureLists.Curriculum(PlaysOf(request.Kid), LevelOf(request));
        foreach (var round in rounds)
            round.signature = family.Signatures.AddressOf(request.Kid, round.round);
        return rounds;
    }

    private Plays? PlaysOf(int kid) => family.Knows(kid) ? family.PlaysOf(kid) : null;

    /// <summary>The age that was asked for, else that of the child.</summary>
    private string LevelOf(SchoolRequest request) =>
        request.Query.GetValueOrDefault("level") is { Length: > 0 } level ? level : family.Knows(request.Kid) ? family.UserOf(request.Kid).level!.current!.code! : KidLevel.SixAge;

    private string? Agreement(string method)
    {
        if (method != Get)
            family.Agree(method == Post);
        return family.HasAgreed ? "Y" : "N";
    }
}
