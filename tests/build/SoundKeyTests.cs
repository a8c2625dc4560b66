using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Text;
using Tovana.Build.SoundKeys;

namespace Tovana.Build.Tests;

/// <summary>What the compiler says about a file of sounds.</summary>
public sealed class SoundKeyTests
{
    private const string Known = "namespace Tovana.Stock; public enum Speaker { Narrator, Bimo }";

    [Theory]
    [InlineData("# all is well\nclass Some.Name\n\nBGM001\nHello bimo Hello, you!\nPop effect pop 0.5\nTune music BGM001", "")]
    [InlineData("BGM001\n# a comment\nBGM999", "3: \"BGM999\" is no shared sound: say who and what is heard")]
    [InlineData("Hello beemo Hello!", "1: There is no speaker \"beemo\"")]
    [InlineData("\nHello narrator", "2: \"Hello narrator\" doesn't say what is heard")]
    public void WhatNobodyCouldPlayIsReportedWithItsLine(string sheet, string fault)
    {
        var compilation = CSharpCompilation.Create(
            "lecture", [CSharpSyntaxTree.ParseText(Known)], [MetadataReference.CreateFromFile(typeof(object).Assembly.Location)], new(OutputKind.DynamicallyLinkedLibrary));
        CSharpGeneratorDriver.Create(new SoundKeyGenerator())
            .AddAdditionalTexts([new Sheet("MN999.sounds", sheet), new Sheet("app/Shared.sounds", "# Music\nBGM001 music BGM001 0.35")])
            .RunGeneratorsAndUpdateCompilation(compilation, out var whole, out var faults);
        Assert.Equal(fault, string.Join("; ", faults.Select(static one => $"{one.Location.GetLineSpan().StartLinePosition.Line + 1}: {one.GetMessage(null)}")));
        Assert.Single(whole.SyntaxTrees.Skip(1));
    }

    private sealed class Sheet(string path, string text) : AdditionalText
    {
        public override string Path => path;

        public override SourceText GetText(CancellationToken cancellationToken = default) => SourceText.From(text);
    }
}
