/*
 * Tries helpers for files, records, web requests and mail, one piece for each. The file piece
 * works in two folders, a source and its copy, which its buttons create, list, copy and remove in
 * any order; each button therefore prepares the folders it needs. The other pieces take their
 * input from a text field, read at the moment of the press.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT452Scene : KitScene
{
    private const string Folder = "tried", Copy = "tried again";

    public override string Title => "Files, folders and letters";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces => [("SoundUtils and FileUtil", ShowFiles), ("JsonUtils", ShowRecord), ("HttpRequestUtils", ShowQuestion), ("EmailUtility", ShowLetter)];

    private static void ShowFiles(KitStage stage)
    {
        var files = stage.Game.Files;
        stage.Text = "Makes two sound files in the app's folder, lists and copies them.";
        stage.Button("make", () =>
        {
            // CreateDirectory also makes the missing parents, so this one call provides both
            // folders.
            Directory.CreateDirectory(files.PathOf($"{Folder}/more"));
            // Each writer is disposed before the next begins, which closes its file. A new float
            // array holds zeros, so the sounds are silent.
            foreach (var name in new[] { "one", "more/two" })
                using (var sound = new WavWriter(files.PathOf($"{Folder}/{name}.wav"), channels: 1))
                    sound.Write(new float[SoundClip.StandardRate]);
        });
        stage.Button("list", () =>
        {
            var found = new Dictionary<string, string>();
            // Lets the list be asked for before anything was made. The search itself covers the
            // whole DataFolder, not just this folder.
            Directory.CreateDirectory(files.PathOf(Folder));
            SoundUtils.CollectSoundFilePath(files.DataFolder, found);
            stage.Text = string.Join('\n', found.Values.Prepend($"{found.Count} sound files"));
        });
        stage.Button("copy", () =>
        {
            // The old copy goes first, or files since removed from the source would linger in it.
            files.DeleteFolder(Copy);
            // Without a source folder there would be nothing to copy from; an empty one gives an
            // empty copy.
            Directory.CreateDirectory(files.PathOf(Folder));
            FileUtil.CopyDirectory(Folder, Copy, recursive: true);
        });
        stage.Button("is the first one there?", () => stage.Text = FileUtil.FileExists($"{Folder}/one.wav") ? "yes" : "no");
        stage.Button("remove it", () => FileUtil.DeleteFile(Folder, "one.wav"));
        stage.Button("remove all", () =>
        {
            files.DeleteFolder(Folder);
            files.DeleteFolder(Copy);
        });
    }

    private static void ShowRecord(KitStage stage)
    {
        const string File = "tried.json";
        var words = stage.Board.TextField(Palette.Violet, "three red apples").Place(Corner.Middle, size: new(700, 88));
        // Split cuts at each single blank: the given text makes three words, and two blanks in a
        // row would add an empty one.
        stage.Button("keep it", () => JsonUtils.SaveJsonToFile(File, words.Text.Split(' ')));
        // A null result means that no record could be had, and is shown as "Nothing."
        stage.Button("what is kept?", () => stage.Text = JsonUtils.LoadJsonFromFile<string[]>(File) is { } kept ? $"{kept.Length} words: {string.Join(", ", kept)}" : "Nothing.");
        stage.Button("as a few letters", () => stage.Text = KUtil.SerializeList(words.Text));
        // Goes there and back in one step, so the text should come out as it was typed.
        stage.Button("out of these letters", () => stage.Text = KUtil.DeserializeString<string>(KUtil.SerializeList(words.Text)) ?? "");
        stage.Button("forget it", () => stage.Game.Files.Delete(File));
    }

    private static void ShowQuestion(KitStage stage)
    {
        var address = stage.Board.TextField(Palette.Violet, "http://localhost:5000").Place(Corner.Middle, size: new(900, 88));
        stage.Button("ask", () => Ask().Forget());

        async Task Ask()
        {
            stage.Text = "...";
            try
            {
                var answer = await HttpRequestUtils.CallAsync(address.Text, HttpRequestUtils.EHttpMethod.GET);
                // Shows at most 200 characters: an answer of 350 is cut, while Math.Min keeps the
                // range within a shorter one.
                stage.Text = answer.Length == 0 ? "It refuses, or has nothing to say." : answer[..Math.Min(answer.Length, 200)];
            }
            catch (WebException)
            {
                stage.Text = "Nobody answers there.";
            }
        }
    }

    private static void ShowLetter(KitStage stage)
    {
        var to = stage.Board.TextField(Palette.Violet, "somebody@school.example").Place(Corner.Middle, size: new(700, 88));
        stage.Text = "To whom? The letter opens in this computer's mail program.";
        // The third argument is the beginning of the letter; its line break leaves the writer on a
        // new line.
        stage.Button("begin a letter", () => EmailUtility.SendEmail(to.Text, "Hello from Tovana", "What I have noticed:\n"));
    }
}
