using Tovana.Common.Script.Global;
using Tovana.Common.Script.Manager.GameData;

namespace Tovana.Desktop.Host;

/// <summary>The family as it is kept in the data folder. A change is saved first, and holds only then.</summary>
public sealed class Family : IFamily
{
    private readonly Game _game;
    private readonly KeptFile<FamilyRecord> _file;
    private readonly Dictionary<int, Plays> _plays = [];
    private FamilyRecord _record;

    public Family(Game game)
    {
        (_game, _file, Works, Signatures) = (game, new(game, "family.json"), new CourseWorks(game), new Signatures(game));
        _record = _file.Read().InOrder();
        if (_record.Children.Count > 0)
            return;
        // Also when it can't be saved: a child can play without room on the disk.
        _record = Begin();
        _file.Write(_record);
    }

    public event Action? SettingsChanged;

    /// <summary>Told when a child is forgotten, with its number.</summary>
    public event Action<int>? Removed;

    public IReadOnlyList<Child> Children => [.. _record.Children.Select(static one => one.Child)];
    public Child Chosen => RecordOf(_record.Chosen).Child;
    public FamilySettings Settings => _record.Settings;
    public string? Server => RemoteSchool.AddressOf(_game)?.Host;
    public string InstallKey => _record.InstallKey;

    /// <summary>Whether parents have agreed to the terms as they are now: who agreed to all staying here hasn't agreed to a server.</summary>
    public bool HasAgreed => _record.HasAgreed && (Server is null || Server == _record.AgreedServer);

    /// <summary>The pictures that the children made.</summary>
    public CourseWorks Works { get; }

    /// <summary>What parents have signed.</summary>
    public Signatures Signatures { get; }

    public bool Knows(int id) => _record.Children.Exists(one => one.Child.Id == id);

    public Child Create(string name, string picture, string level)
    {
        var child = new Child(_record.LastId + 1, name, picture, level);
        Save(_record with { LastId = child.Id, Children = [.. _record.Children, new ChildRecord(child, TimeStamp.Now)] });
        return child;
    }

    public void Change(Child child) => Change(child.Id, one => one with { Child = child, HasGrown = child.Level == one.Child.Level ? one.HasGrown : IsOlder(one, child.Level) });

    public void Choose(int id) => Save(_record with { Chosen = RecordOf(id).Child.Id });

    public void Remove(int id)
    {
        if (!Knows(id))
            return;
        var (others, lastId) = (_record.Children.FindAll(one => one.Child.Id != id), _record.LastId);
        if (others.Count == 0)
            others.Add(Guest(++lastId, _game.Locales.Text("DefaultProfileNickName")));
        Save(_record with { Children = others, Chosen = _record.Chosen == id ? others[0].Child.Id : _record.Chosen, Removed = [.. _record.Removed, id], LastId = lastId });
        ForgetRemoved();
    }

    /// <summary>Deletes what removed children have left. At the start that is what the app didn't come to before it ended.</summary>
    public void ForgetRemoved()
    {
        foreach (var id in _record.Removed)
        {
            _plays.Remove(id);
            Works.DeleteAll(id);
            _game.Files.DeleteFolder($"{Plays.Folder}/{id}");
            Removed?.Invoke(id);
        }
        if (_record.Removed.Count > 0)
            Save(_record with { Removed = _record.Removed.FindAll(Works.MayHave) });
    }

    public void Change(FamilySettings settings) => Save(_record with { Settings = settings });

    public IReadOnlyList<PlayedLecture> LastPlayed(int id, int count) => [.. PlaysOf(id).All.Reverse().Take(count).Select(static play => new PlayedLecture(
        LectureLists.CodeOf(play.lecture)!, play.time, play.progress.stages?.Count(static stage => stage.end.Length > 0) ?? 0, play.progress.isCompleted))];

    /// <summary>All that a child of the family has played.</summary>
    public Plays PlaysOf(int id) => _plays.TryGetValue(id, out var plays) ? plays : _plays[id] = new Plays(_game, id);

    /// <summary>A child as the app knows it.</summary>
    public UserDataInfo UserOf(int id)
    {
        var record = RecordOf(id);
        var (child, registered) = record;
        var level = KidLevel.ToEKidLevel(child.Level);
        return new()
        {
            id = id,
            nickname = child.Name,
            gender = KidGender.Male,
            profile = child.Picture,
            level = new() { previous = LevelOf(level - 1), current = LevelOf(level), next = LevelOf(level + 1) },
            isPlayedIntro = record.SawIntro is not null,
            playIntroDate = record.SawIntro,
            registerDate = registered,
            forcedChange = record.HasGrown,
        };
    }

    public void HasCelebrated(int id) => Change(id, static one => one with { HasGrown = false });

    public void HasSeenIntro(int id) => Change(id, static one => one with { SawIntro = one.SawIntro ?? TimeStamp.Now });

    /// <summary>Moves a child on to an age that there is.</summary>
    public bool Raise(int id, string level)
    {
        if (KidLevel.ToEKidLevel(level).ToKidLevel() != level)
            return false;
        Change(id, one => one with { Child = one.Child with { Level = level }, HasGrown = false });
        return true;
    }

    public IReadOnlyList<string> FavouritesOf(int id) => RecordOf(id).Favourites;

    /// <summary>Adds a lecture to what a child likes, or takes it away.</summary>
    public void Like(int id, string code, bool isLiked) => Change(id, one => one with
    {
        Favourites = [.. isLiked ? [code] : Array.Empty<string>(), .. one.Favourites.Where(favourite => favourite != code)],
    });

    /// <summary>Gives this installation's agreement to the terms, or withdraws it.</summary>
    public void Agree(bool hasAgreed) => Save(_record with { HasAgreed = hasAgreed, AgreedServer = Server });

    /// <summary>
    /// A family with one child, ready to play. When there was one whose file is lost, everybody who has played here belongs to it: parents only have
    /// to say again who is who.
    /// </summary>
    private FamilyRecord Begin()
    {
        if (_game.Locales.Nearest(_game.Device.Language) is { } language)
            _game.Locales.Select(language.Code);
        var name = _game.Locales.Text("DefaultProfileNickName");
        int[] ids = [.. _game.Files.ListFolders(Plays.Folder).Select(SchoolRequest.NumberOf).Where(static id => id > 0).DefaultIfEmpty(1).Order()];
        return new()
        {
            InstallKey = $"{Guid.NewGuid()}",
            Children = [.. ids.Select((id, i) => Guest(id, i == 0 ? name : $"{name} {i + 1}"))],
            Chosen = ids[0],
            LastId = ids[^1],
            Settings = new(_game.Locales.Selected.Value.Code, HasMusic: true),
        };
    }

    private static ChildRecord Guest(int id, string name) => new(new(id, name, CurriculumCharacterType.BIMO, KidLevel.FourAge), TimeStamp.Now);

    private static LevelDataInfo? LevelOf(EKidLevel level) =>
        Enum.IsDefined(level) ? new() { title = level.ToKidLevelTitle(), code = level.ToKidLevel() } : null;

    /// <summary>Whether a child will find itself older than it was when it played last.</summary>
    private static bool IsOlder(ChildRecord one, string level) =>
        one.SawIntro is not null && KidLevel.ToEKidLevel(level) > KidLevel.ToEKidLevel(one.Child.Level);

    private ChildRecord RecordOf(int id) => _record.Children.Find(one => one.Child.Id == id) ?? throw new KeyNotFoundException($"There is no child {id}.");

    private void Change(int id, Func<ChildRecord, ChildRecord> change) => Save(_record with
    {
        Children = [.. _record.Children.Select(one => one.Child.Id == id ? change(one) : one)],
    });

    private void Save(FamilyRecord record)
    {
        if (!_file.Write(record))
            throw new IOException("The family couldn't be saved.");
        var hasOtherSettings = record.Settings != _record.Settings;
        _record = record;
        if (hasOtherSettings)
            SettingsChanged?.Invoke();
    }
}
