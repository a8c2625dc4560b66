using System.Text;
using R3;
using Tovana.Common.Script.Global;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Desktop.Host;
using Tovana.Engine.Tests;

namespace Tovana.Desktop.Tests;

/// <summary>This computer with a server beside it.</summary>
public sealed class ServerTests : AppOnDisk
{
    private const string Address = "https://school.test";

    /// <summary>The paths of a child's pictures on the server, and of one of them.</summary>
    private const string OldPictures = "v1/school/courseWork/1", OldPicture = "v1/school/courseWork/72";

    /// <summary>Also where the server has nothing to say to it: what parents said here holds, and without that nothing goes out.</summary>
    [Fact]
    public void NothingIsSentBeforeParentsHaveAgreed()
    {
        var server = new FakeServer { Ignores = static path => path.EndsWith("/agree", StringComparison.Ordinal) };
        Run(
            async (_, api) =>
            {
                Assert.Equal("N", await Agreement());
                await Play();
                using var picture = new Texture(2, 2, new Pixel[4]);
                Assert.True((await api.PostCourseWork(picture.ToJpeg()))!.IsSuccess);
                Assert.Empty(server.Asked);

                await api.RequestGlobalUserAgreement(EGlobalUserAgreementMethod.Agree);
                Assert.Equal("Y", await Agreement());
                await Play();
                Assert.Single(server.Records);

                await api.RequestGlobalUserAgreement(EGlobalUserAgreementMethod.Retreat);
                await Play();
                Assert.Equal("N", await Agreement());
                Assert.Single(server.Records);

                async Task<string?> Agreement() => (await api.RequestGlobalUserAgreement(EGlobalUserAgreementMethod.Research))!.jsonData;

                async Task Play()
                {
                    GameDataManager.Instance.SetCurrentSceneData(GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!);
                    await api.PostContentComplete(new ContentCompleteData { sceneDataType = SceneDataType.Curriculum, progress = new() { isCompleted = true, end = TimeStamp.Now } });
                }
            },
            game =>
            {
                game.Services.Get<Web>().Handler = server;
                game.Preferences.Set(RemoteSchool.Setting, Address);
            },
            isSimulated: false);
    }

    [Fact]
    public void AServerTakesTheDataFoldersPlaceWhenItsAddressWasSet()
    {
        using var server = new ServedFolder();
        ParentsAgreeTo($"{server.Address}/school/");
        server.Files["school/v1/school/kids/1/upgrade?level=SIX_TO_SEVEN"] = [];
        Run(
            async (_, api) =>
            {
                Assert.Equal(EKidLevel.SixAge, LectureCatalogue.Find(GameDataManager.Instance.CurriculumListDataInfo!.GetLectures().First().courseCode)!.Level);
                await api.ChangeKidLevel();
                Assert.Equal(KidLevel.SixAge, (await api.GetUserInfo().FirstAsync())!.level!.current!.code);
                await Assert.ThrowsAsync<APIException>(api.PostSelectKid);
            },
            game =>
            {
                server.Files["school/v1/school/curriculum?kidId=1&version=c15"] = Encoding.UTF8.GetBytes(Json.Write(LectureLists.Curriculum(null, KidLevel.SixAge)));
                game.Services.Get<Web>().IsOnline = true;
                game.Preferences.Set(RemoteSchool.Setting, $"{server.Address}/school/");
            });
    }

    /// <summary>The login page of a hotel, another server's answer, an empty list: none of them is the school's.</summary>
    [Theory]
    [InlineData(200, "<html>Welcome to the hotel</html>"), InlineData(302, ""), InlineData(200, "[null]"), InlineData(200, "\u0001\u0002"), InlineData(500, "{}")]
    public void WhatAChildPlayedStaysHereAndWaitsUntilTheRealServerTakesIt(int status, string text)
    {
        ParentsAgreeTo(Address);
        var server = new FakeServer();
        Run(
            async (game, api) =>
            {
                // The lectures that came with the app.
                Assert.NotEmpty(GameDataManager.Instance.CurriculumListDataInfo!.GetLectures());
                GameDataManager.Instance.SetCurrentSceneData(GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!);
                await api.PostContentComplete(new ContentCompleteData { sceneDataType = SceneDataType.Curriculum, progress = new() { isCompleted = true, end = TimeStamp.Now } });
                Assert.Equal("MN401", Assert.Single(game.Services.Find<IFamily>()!.LastPlayed(1, 10)).CourseCode);
            },
            Connect);
        (status, text) = (200, "{}");
        server.Records.Clear();
        Run(
            async (game, api) =>
            {
                await api.GetOverallListTask();
                var record = Assert.Single(server.Records);
                Assert.Equal(("session=1", ((Family)game.Services.Find<IFamily>()!).InstallKey), (record["Cookie"], record["Install-Key"]));
                Assert.Contains("hmac-sha256=", record["Signature"], StringComparison.Ordinal);
                Assert.Single(game.Services.Find<IFamily>()!.LastPlayed(1, 10));
            },
            Connect);

        void Connect(Game game)
        {
            server.Answer = _ => (status, text);
            game.Services.Get<Web>().Handler = server;
            game.Preferences.Set(RemoteSchool.Setting, Address);
            game.Preferences.Set(RemoteSchool.LoginSetting, "session=1");
            game.Preferences.Set(RemoteSchool.KeySetting, "secret");
        }
    }

    /// <summary>A server that says nothing costs a child no second, and hundreds of waiting records don't hold up a frame.</summary>
    [Fact]
    public void ASilentServerKeepsNobodyWaiting()
    {
        ParentsAgreeTo(Address);
        var server = new FakeServer { Ignores = static _ => true };
        var lectures = LectureCatalogue.Lectures.Take(300).Select(static (lecture, i) =>
            new { KidId = 1, Method = "POST", Type = RequestAPIKeyType.ContentComplete, Path = APIPath.PostOverallProgressPath(lecture.Id, 1), Body = $$"""{"isCompleted":true,"end":"2026-01-02T18:30:00.000Z","version":"{{i}}"}""" });
        Run(
            static (game, _) =>
            {
                // Whoever waited for a single answer would wait for 30.
                Assert.InRange(game.Clock.RealTime, 0, 25);
                Assert.NotEmpty(GameDataManager.Instance.CurriculumListDataInfo!.GetLectures());
                return Task.CompletedTask;
            },
            game =>
            {
                game.Files.Write("data/UnsentProgress.json", Json.Write(lectures));
                Connect(game);
            },
            isSimulated: false);
        server.Ignores = static _ => false;
        Run(
            (game, _) =>
            {
                Assert.True(game.StepUntil(() => game.Files.ReadText("data/UnsentProgress.json") == "[]"));
                Assert.Equal(300, game.Services.Find<IFamily>()!.LastPlayed(1, 1000).Count);
                return Task.CompletedTask;
            },
            Connect);

        void Connect(Game game)
        {
            game.Services.Get<Web>().Handler = server;
            game.Preferences.Set(RemoteSchool.Setting, Address);
        }
    }

    /// <summary>Before, during and after the agreement, and while the server says nothing. What the child throws away goes there, too.</summary>
    [Fact]
    public void AllPicturesAreKeptHereAndTheServerHasCopies()
    {
        const string Copy = "/v1/school/courseWork/71", List = "/v1/school/courseWork/1";
        var server = new FakeServer { Answer = static path => (200, path == List ? $$"""[{"id":{{LectureCatalogue.Find("MN401")!.Id}},"uniqueKey":71}]""" : "{}") };
        Run(
            async (game, api) =>
            {
                GameDataManager.Instance.SetCurrentSceneData(GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!);
                await Paint();
                await api.RequestGlobalUserAgreement(EGlobalUserAgreementMethod.Agree);
                await Paint();
                await Wait.Until(() => ((Family)game.Services.Find<IFamily>()!).Works.Copies.Contains(71));
                server.Ignores = static _ => true;
                await Paint();
                var works = await Works();
                Assert.Equal(3, works.Length);

                server.Ignores = static _ => false;
                await api.DeleteCourseWork(works[1].uniqueKey);
                await Wait.Until(() => server.Has(Copy));
                await api.RequestGlobalUserAgreement(EGlobalUserAgreementMethod.Retreat);
                Assert.Equal([works[0].uniqueKey, works[2].uniqueKey], (await Works()).Select(static work => work.uniqueKey));

                async Task Paint()
                {
                    using var picture = new Texture(2, 2, new Pixel[4]);
                    Assert.True((await api.PostCourseWork(picture.ToJpeg()))!.IsSuccess);
                }

                async Task<CourseWorkInfo[]> Works() => APIUtils.DeserializeAPIData<CourseWorkInfo[]>(await api.GetCourseWorkTask())!;
            },
            game =>
            {
                game.Services.Get<Web>().Handler = server;
                game.Preferences.Set(RemoteSchool.Setting, Address);
            },
            isSimulated: false);
    }

    /// <summary>An older version of the app sent them there and kept none. They come once, and are thrown away there, too.</summary>
    [Fact]
    public void PicturesThatOnlyTheServerHasComeHome()
    {
        using var server = new ServedFolder();
        using var picture = new Texture(2, 2, new Pixel[4]);
        server.Files["71.jpg"] = server.Files["72.jpg"] = picture.ToJpeg();
        server.Files[OldPicture] = "{}"u8.ToArray();
        Offer(server, 72, 71);
        server.Faults["71.jpg"] = null;
        ParentsAgreeTo(server.Address);
        Run(async (game, _) => await Wait.Until(() => Works(game).Copies.Contains(72)), ConnectTo(server), isSimulated: false);
        server.Faults.Clear();
        Run(
            async (game, api) =>
            {
                await Wait.Until(() => Works(game).Copies.Contains(71));
                var works = APIUtils.DeserializeAPIData<CourseWorkInfo[]>(await api.GetCourseWorkTask())!;
                Assert.Equal(["72", "71"], works.Select(static work => work.title));
                Assert.Equal(picture.ToJpeg(), await APIUtils.DownloadPicture(works[0].imagePath!));
                await api.DeleteCourseWork(works[0].uniqueKey);
                await Wait.Until(() => !Works(game).Copies.Contains(72));
            },
            ConnectTo(server),
            isSimulated: false);
        server.Requests.Clear();
        Run(
            async (game, _) =>
            {
                await Wait.RealSeconds(1);
                Assert.Equal([71], Works(game).Copies);
                Assert.DoesNotContain(OldPictures, server.Requests);
            },
            ConnectTo(server),
            isSimulated: false);
    }

    /// <summary>The server doesn't delete it yet, and as long as another old picture is missing, each start fetches whatever isn't here.</summary>
    [Fact]
    public void WhatWasThrownAwayDoesNotComeBack()
    {
        using var server = new ServedFolder();
        using var picture = new Texture(2, 2, new Pixel[4]);
        server.Files["72.jpg"] = server.Files["73.jpg"] = picture.ToJpeg();
        Offer(server, 72, 71);
        ParentsAgreeTo(server.Address);
        Run(
            async (game, api) =>
            {
                await Wait.Until(() => Works(game).Copies.Contains(72));
                await api.DeleteCourseWork(Works(game).Of(1, null)[0].uniqueKey);
                // What is still under way when the app closes would count for the next start.
                await Wait.Until(() => server.Requests.Contains(OldPicture) && server.Requests.Contains("71.jpg"));
            },
            ConnectTo(server),
            isSimulated: false);
        Offer(server, 73, 72, 71);
        server.Requests.Clear();
        Run(
            async (game, _) =>
            {
                await Wait.Until(() => server.Requests.Count(static path => path == "71.jpg") > 0);
                Assert.Equal(["73"], Works(game).Of(1, null).Select(static work => work.title));
                Assert.Contains(OldPicture, server.Requests);
            },
            ConnectTo(server),
            isSimulated: false);
        // It has deleted it, though nobody heard so.
        Offer(server, 73, 71);
        Run(async (game, _) => await Wait.Until(() => !Works(game).Copies.Contains(72)), ConnectTo(server), isSimulated: false);
    }

    /// <summary>What a child has thrown away there isn't thrown away here.</summary>
    [Fact]
    public void EachServerHasNumbersOfItsOwn()
    {
        const string Copy = "/v1/school/courseWork/71", List = "/v1/school/courseWork/1";
        var (before, after) = (Server(), Server());
        before.Ignores = static path => path == Copy;
        Run(
            async (game, api) =>
            {
                await api.RequestGlobalUserAgreement(EGlobalUserAgreementMethod.Agree);
                GameDataManager.Instance.SetCurrentSceneData(GameDataManager.Instance.GetSceneDataInfo("MN401", SceneDataType.Curriculum)!);
                using var picture = new Texture(2, 2, new Pixel[4]);
                await api.PostCourseWork(picture.ToJpeg());
                await Wait.Until(() => Works(game).Copies.Contains(71));
                await api.DeleteCourseWork(Works(game).Of(1, null)[0].uniqueKey);
                await Wait.Until(() => before.Has(Copy));
            },
            game => Connect(game, before, Address),
            isSimulated: false);
        Run(
            async (_, api) =>
            {
                await api.RequestGlobalUserAgreement(EGlobalUserAgreementMethod.Agree);
                await Wait.Until(() => after.Has(List));
                Assert.False(after.Has(Copy));
            },
            game => Connect(game, after, "https://other.test"),
            isSimulated: false);

        static FakeServer Server() => new() { Answer = static path => (200, path == List ? $$"""[{"id":{{LectureCatalogue.Find("MN401")!.Id}},"uniqueKey":71}]""" : "{}") };

        static void Connect(Game game, FakeServer server, string address)
        {
            game.Services.Get<Web>().Handler = server;
            game.Preferences.Set(RemoteSchool.Setting, address);
        }
    }

    /// <summary>Lets a server tell that it has these copies of pictures, the latest first.</summary>
    private static void Offer(ServedFolder server, params int[] keys) => server.Files[OldPictures] = Encoding.UTF8.GetBytes(Json.Write(keys.Select(key =>
        new CourseWorkInfo { id = 1, uniqueKey = key, title = $"{key}", registerDate = $"2026-01-{key - 70:00}T10:00:00", imagePath = $"{server.Address}/{key}.jpg", type = "OVERALL" })));

    private static Action<Game> ConnectTo(ServedFolder server) => game =>
    {
        game.Services.Get<Web>().IsOnline = true;
        game.Preferences.Set(RemoteSchool.Setting, server.Address);
    };

    private static CourseWorks Works(Game game) => ((Family)game.Services.Find<IFamily>()!).Works;

    private void ParentsAgreeTo(string server) =>
        Run(static (_, api) => api.RequestGlobalUserAgreement(EGlobalUserAgreementMethod.Agree), game => game.Preferences.Set(RemoteSchool.Setting, server));
}
